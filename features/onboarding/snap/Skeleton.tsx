/*
 * Draws a grey block of a given size, with a lighter block of the same size sweeping across it for
 * as long as it is mounted. The sweep is left out when the caller turns it off or the system asks
 * for reduced motion.
 */
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

const SKELETON_DEFAULTS = {
  ANIMATE: true,
  BORDER_RADIUS: 'global.borderRadius.none',
  ANIMATION_DURATION: 1500,
  BORDER_RADIUS_FALLBACK: 8,
} as const;

const stylesConfig = createStylesConfig({
  block: { overflow: 'hidden', backgroundColor: 'global.color.gray.200' },
  shimmer: { backgroundColor: 'global.color.gray.100' },
});

interface Props {
  width: number;
  height: number;
  /** Moves a lighter block across it. */
  animate?: boolean;
  /** Anything but none rounds the corners a little. */
  borderRadius?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands where a slide's picture will. */
export const Skeleton = ({
  width,
  height,
  animate = SKELETON_DEFAULTS.ANIMATE,
  borderRadius = SKELETON_DEFAULTS.BORDER_RADIUS,
  style,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const isStill = useReducedMotion();
  // Only the default token gives square corners; any other string gives 8, whatever size it names.
  const radius = borderRadius === SKELETON_DEFAULTS.BORDER_RADIUS ? 0 : SKELETON_DEFAULTS.BORDER_RADIUS_FALLBACK;
  // Starts and ends out of sight: at a width of 390 the shimmer travels from -390 to 390, and the
  // block's hidden overflow clips it at both ends.
  const sweep = {
    animationName: { from: { transform: [{ translateX: -width }] }, to: { transform: [{ translateX: width }] } },
    animationDuration: SKELETON_DEFAULTS.ANIMATION_DURATION,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as const;

  return (
    <View style={[styles.block, { width, height, borderRadius: radius }, style]} testID="skeleton-container">
      {animate && !isStill && (
        <Animated.View style={[styles.shimmer, { width, height }, sweep]} testID="skeleton-shimmer" />
      )}
    </View>
  );
};
