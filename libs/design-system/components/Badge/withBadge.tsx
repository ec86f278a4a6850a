/*
 * Wraps a component so that a badge sits centred on one of its corners. The badge is first laid
 * out invisibly, its layout event stores the size, and the next render works out the position and
 * shows it. The outer view speaks for both; everything inside is hidden from screen readers.
 */
import { type ComponentType, useState } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { speakForChildren } from '../../accessibility/speakForChildren';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { useVantileTheme } from '../../theme/VantileThemeProvider';
import { Badge, type BadgeProps } from './Badge';

const stylesConfig = createStylesConfig({
  container: { flexDirection: 'row', justifyContent: 'flex-start' },
  // Laid out but not seen until its size, and so its place, is known.
  badgeContainer: { position: 'absolute', alignSelf: 'center', opacity: 'global.opacity.0' },
});

/**
 * `accessible` and `onLayout` are withheld because the wrapper sets both itself.
 */
interface Options
  extends Omit<BadgeProps, 'accessible' | 'onLayout'>,
    Pick<ViewProps, 'accessibilityRole' | 'accessibilityState'> {
  /** "leading" is the right-hand corner, "trailing" the left-hand one. */
  placement?: `${'top' | 'bottom'}-${'leading' | 'trailing'}`;
}

/**
 * Moves the badge outwards by half its size, so its centre lies on the corner, and back in by the
 * border. At 24 by 24 the offsets are -12 without a stroke and 2 - 12 = -10 with a border of 2.
 */
const getPosition = (
  placement: NonNullable<Options['placement']>,
  { width, height }: { width: number; height: number },
  inset: number,
): ViewStyle | undefined => {
  // Not measured yet: with no position returned, the container's opacity of 0 stays in force.
  if (!width || !height) return undefined;
  const [vertical, horizontal] = placement.split('-') as ['top' | 'bottom', 'leading' | 'trailing'];
  return {
    opacity: 1,
    [vertical]: inset - height / 2,
    [horizontal === 'leading' ? 'right' : 'left']: inset - width / 2,
  };
};

/** Puts a badge over a corner of a component. Screen readers meet the two as one element. */
export const withBadge = <Props extends object>(
  Component: ComponentType<Props>,
  {
    placement = 'top-leading',
    stroked = false,
    containerStyle,
    accessibilityLabel = 'Component with Badge',
    accessibilityHint,
    accessibilityRole,
    accessibilityState,
    ...badge
  }: Options = {},
) => {
  // Each call of `withBadge` makes a new component type. Call it outside of rendering, or React
  // would remount the component every time and lose the measured size.
  const ComponentWithBadge = (props: Props) => {
    const styles = useVantileStyles(stylesConfig);
    const { borderWidth } = useVantileTheme().components.badge;
    const [size, setSize] = useState({ width: 0, height: 0 });
    // The wrapped component still receives its own `testID`; the badge's is derived from it,
    // "cart" giving "cart-badge", unless the options name one.
    const { testID = 'component' } = props as { testID?: string };

    // React Native prefers `role` to `accessibilityRole`, so `role` is cleared when the caller
    // gives the latter. In the badge's style list the position comes last, as its opacity of 1
    // must beat the 0 before it.
    return (
      <View
        {...speakForChildren(accessibilityLabel, accessibilityHint)}
        {...(accessibilityRole && { accessibilityRole, role: undefined })}
        accessibilityState={accessibilityState}
        style={styles.container}
      >
        <View aria-hidden>
          <Component {...props} />
          <Badge
            testID={`${testID}-badge`}
            {...badge}
            stroked={stroked}
            accessible={false}
            containerStyle={[
              containerStyle,
              styles.badgeContainer,
              getPosition(placement, size, stroked ? borderWidth.default : 0),
            ]}
            onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
          />
        </View>
      </View>
    );
  };

  return ComponentWithBadge;
};
