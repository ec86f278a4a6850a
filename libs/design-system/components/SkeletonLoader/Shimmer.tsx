/*
 * Runs a light band across its children without end. The children are rendered twice, as the
 * visible content and as the mask that clips the band to their shapes. One shared value drives the
 * band's position from an effect that starts after mounting.
 */
import MaskedView from '@react-native-masked-view/masked-view';
import { useEffect } from 'react';
import { useWindowDimensions, View, type ViewProps } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { useVantileTheme } from '../../theme/VantileThemeProvider';

/**
 * Pins an element to all four edges of its parent.
 */
const filling = {
  position: 'absolute',
  top: 'global.spacing.none',
  left: 'global.spacing.none',
  right: 'global.spacing.none',
  bottom: 'global.spacing.none',
} as const;

const stylesConfig = createStylesConfig({
  gradientContainer: { flexDirection: 'row', ...filling },
  gradient: filling,
});

/**
 * Length of a sweep, and of the pause after it.
 */
const SWEEP_MS = 1000;

/** Sweeps a lighter band over the children: they serve as the mask that lets it show on nothing else. */
export const Shimmer = ({ children, style, testID }: ViewProps) => {
  const styles = useVantileStyles(stylesConfig);
  const { base, highlight } = useVantileTheme().components.skeletonLoader.color;
  const { width } = useWindowDimensions();
  const progress = useSharedValue(0);

  useEffect(() => {
    const sweep = withTiming(1, { duration: SWEEP_MS });
    // Waits a second, then sets the value it already has, which holds the band at the far side.
    const rest = withDelay(SWEEP_MS, withTiming(1, { duration: 0 }));
    // Repeats without limit; each round starts again from 0, so one cycle takes two seconds.
    progress.set(withRepeat(withSequence(sweep, rest), -1));
  }, [progress]);

  // With a window 400 wide the band travels from -400 through 0 to 400, so it starts and ends
  // outside any loader no wider than the window.
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], [-width, width]) }],
  }));

  // The gradient begins and ends in the base colour, so the band has no hard edge against the
  // shapes.
  return (
    <MaskedView testID={testID} style={style} maskElement={<View style={style}>{children}</View>}>
      {children}
      <Animated.View style={[styles.gradientContainer, shift]}>
        <Svg width="100%" height="100%" style={styles.gradient}>
          <Defs>
            <LinearGradient id="band" x1="0" y1="0" x2="1" y2="0">
              <Stop offset="0" stopColor={base} />
              <Stop offset="0.333" stopColor={highlight} />
              <Stop offset="0.667" stopColor={highlight} />
              <Stop offset="1" stopColor={base} />
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" fill="url(#band)" />
        </Svg>
      </Animated.View>
    </MaskedView>
  );
};
