import { type LayoutChangeEvent, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { MAX_FONT_SCALE } from '../../accessibility/accessibilityScale';
import type { StyleConfig, VantileStyles } from '../../theme/stylesConfig';
import type { useFloatingLabel } from './useFloatingLabel';

type Edge = StyleConfig['top'];

/** Part of the styles of every field that has the two labels below. */
export const createLabelStyles = (padding: Edge, left: Edge, backgroundColor: StyleConfig['backgroundColor']) =>
  ({
    hiddenLabelForCalculation: {
      fontFamily: 'global.fontFamily.bodyBold',
      fontSize: 'global.fontSize.body.bodyXs',
      position: 'absolute',
      opacity: 'global.opacity.0',
    },
    // Ends where the frame ends, so that a long label is cut off there.
    labelLine: {
      position: 'absolute',
      top: padding,
      left,
      right: padding,
      flexDirection: 'row',
      pointerEvents: 'none',
    },
    label: {
      flexShrink: 1,
      fontFamily: 'global.fontFamily.bodyRegular',
      paddingHorizontal: 'global.spacing.xxs',
      backgroundColor,
    },
  }) as const satisfies Record<string, StyleConfig>;

interface Props {
  label?: string;
  styles: VantileStyles<keyof ReturnType<typeof createLabelStyles>>;
}

/** Stands in the field's frame. */
export const FloatingLabel = ({
  label,
  styles,
  labelStyle,
}: Props & Pick<ReturnType<typeof useFloatingLabel>, 'labelStyle'>) =>
  !!label && (
    <View aria-hidden style={styles.labelLine}>
      <Animated.Text numberOfLines={1} maxFontSizeMultiplier={MAX_FONT_SCALE} style={[styles.label, labelStyle]}>
        {label}
      </Animated.Text>
    </View>
  );

/** Invisible: its height is that of the floating label once that stands on the frame. */
export const MeasuringLabel = ({
  label,
  styles,
  onLayout,
}: Props & { onLayout: (event: LayoutChangeEvent) => void }) => (
  <Text
    aria-hidden
    numberOfLines={1}
    maxFontSizeMultiplier={MAX_FONT_SCALE}
    onLayout={onLayout}
    style={styles.hiddenLabelForCalculation}
  >
    {label}
  </Text>
);
