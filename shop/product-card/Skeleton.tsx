import band from '@assets/recipe/shimmer.webp';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { type ImageStyle, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

/**
 * An animation that the UI thread runs alone. With a shared value for each block, both threads would be busy while
 * products load.
 */
const SWEEP = {
  animationName: { from: { transform: [{ translateX: -200 }] }, to: { transform: [{ translateX: 200 }] } },
  animationDuration: '2s',
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
} as const;

/**
 * A band of light that sweeps over a block. A picture draws faster than a gradient, and a loading screen has two dozen.
 */
const Shimmer = ({ style }: { style: ImageStyle }) => {
  const isStill = useReducedMotion();
  return (
    <Animated.Image
      source={band}
      resizeMode="stretch"
      fadeDuration={0}
      aria-hidden
      style={[style, !isStill && SWEEP]}
    />
  );
};

const stylesConfig = createStylesConfig({
  block: {
    position: 'relative',
    overflow: 'hidden',
    backgroundColor: 'alias.color.neutral.background.lighter',
    borderRadius: 'global.borderRadius.md',
  },
  shimmer: { position: 'absolute', width: '100%', height: '100%' },
});

interface Props extends Omit<ViewStyle, 'width' | 'height' | 'minHeight'> {
  width?: number | `${number}%`;
  height?: number;
  minHeight?: number;
  /** Lets a band of light sweep over the block. */
  animate?: boolean;
}

/** A grey block where something will stand. Every further property is a style of it. */
export const Skeleton = ({ animate = false, ...style }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return <View style={[styles.block, style]}>{animate && <Shimmer style={styles.shimmer} />}</View>;
};
