import { useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

const SHIMMER_ANIMATION = { duration: 2000 };

/** Spread evenly: brightest two thirds of the way. */
const SHIMMER_GRADIENT_OPACITIES = [0, 0.2, 0.5, 0];

const TRAVEL = [-200, 200];

/** A band of light that sweeps over whatever lies below. */
export const Shimmer = ({ style }: { style: ViewStyle }) => {
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withRepeat(withTiming(1, SHIMMER_ANIMATION), -1));
  }, [progress]);

  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], TRAVEL) }],
  }));

  return (
    <Animated.View style={[style, shift]}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id="shimmer" x1="0" y1="0" x2="1" y2="0">
            {SHIMMER_GRADIENT_OPACITIES.map((opacity, index) => (
              <Stop
                // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes.
                key={index}
                offset={index / (SHIMMER_GRADIENT_OPACITIES.length - 1)}
                stopColor="#fff"
                stopOpacity={opacity}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill="url(#shimmer)" />
      </Svg>
    </Animated.View>
  );
};
