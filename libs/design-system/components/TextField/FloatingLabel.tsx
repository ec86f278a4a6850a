import { type LayoutChangeEvent, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { MAX_FONT_SCALE } from '../../accessibility/accessibilityScale';
import type { VantileStyles } from '../../theme/stylesConfig';
import type { createLabelStyles } from './labelStyles';
import type { useFloatingLabel } from './useFloatingLabel';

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

/** Invisible, and as high as the floating label once that has arrived on the frame. */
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
