/*
 * Draws a turning arc in one of four sizes and tells assistive technology what is going on. The
 * diameter, scaled on request, sizes both the turning layer and the drawing in it.
 * `useAnimatedSpinner` supplies three motions that add up: the outer layer turns, the inner layer
 * turns within it, and the dash offset makes the arc grow and shrink.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';
import { AccessibilityLiveRegionTextIOS } from '../../accessibility/AccessibilityLiveRegionText';
import { useFontScale } from '../../accessibility/accessibilityScale';
import { useWords } from '../../accessibility/useWords';
import { createStylesConfigFor } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { useVantileTheme } from '../../theme/VantileThemeProvider';
import { useAnimatedSpinner } from './useAnimatedSpinner';

const stylesConfig = ({ diameter }: { diameter: number }) =>
  createStylesConfigFor()({
    container: { alignItems: 'center', justifyContent: 'center' },
    circle: { width: diameter, height: diameter },
  });

/**
 * Made once for the module: inside the component it would be a new type on each render, and React
 * would mount the circle afresh each time.
 */
const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/**
 * Diameters before font scaling; the keys are also the values that the `size` prop takes.
 */
export const SPINNER_SIZES = { xs: 16, sm: 24, md: 32, lg: 64 };

interface Props {
  size?: keyof typeof SPINNER_SIZES;
  variant?: 'primary' | 'neutral';
  /** Grows with the system's font size. */
  allowAccessibilityScaling?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const Spinner = ({
  size = 'md',
  variant = 'primary',
  allowAccessibilityScaling = false,
  style,
  testID = 'spinner',
  accessibilityLabel,
  accessibilityHint,
}: Props) => {
  const say = useWords();
  // Only null or undefined falls back to the word for "Loading"; an empty label is passed on as it
  // is.
  const label = accessibilityLabel ?? say('Loading');
  // Read even when scaling is off, because a hook can't be called conditionally; the factor 1 then
  // leaves it out.
  const fontScale = useFontScale();
  const diameter = SPINNER_SIZES[size] * (allowAccessibilityScaling ? fontScale : 1);
  const styles = useVantileStyles(stylesConfig({ diameter }), [diameter]);
  const { color } = useVantileTheme().components.spinner;
  // The offsets in `circleProps` fit the circle drawn below. A radius of 45 gives an outline of 2π
  // × 45 ≈ 283, which is the dash length, so an offset of 280 shows an arc of 3 and an offset of
  // 75 one of 208. Whoever changes the radius must change the dash and the offsets with it.
  const { outerStyle, drawingStyle, circleProps } = useAnimatedSpinner();

  return (
    <View
      testID={testID}
      style={[style, styles.container]}
      accessible
      accessibilityLabel={label}
      accessibilityHint={accessibilityHint}
      accessibilityLiveRegion="polite"
      role="status"
    >
      <AccessibilityLiveRegionTextIOS accessibilityLabel={label} />
      <Animated.View testID={`${testID}-outer-circle`} style={[styles.circle, outerStyle]}>
        <Animated.View style={drawingStyle}>
          <Svg testID={`${testID}-svg`} viewBox="0 0 100 100" style={styles.circle}>
            <AnimatedCircle
              testID={`${testID}-circle`}
              animatedProps={circleProps}
              cx={50}
              cy={50}
              r={45}
              fill="none"
              stroke={variant === 'primary' ? color.brand : color.neutral}
              strokeWidth={7}
              strokeLinecap="round"
              strokeDasharray={283}
            />
          </Svg>
        </Animated.View>
      </Animated.View>
    </View>
  );
};
