import { useEffect } from 'react';
import {
  Easing,
  interpolate,
  ReduceMotion,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

// It says that something is going on: it turns for customers who asked for less motion, too.
const reduceMotion = ReduceMotion.Never;
const half = { duration: 700, easing: Easing.inOut(Easing.ease), reduceMotion };
const PROGRESS = [0, 0.5, 1];

/** An arc that grows and shrinks while it turns, inside a circle that turns on its own. */
export const useAnimatedSpinner = () => {
  const outerAngle = useSharedValue(0);
  const progress = useSharedValue(0);

  useEffect(() => {
    const frame = requestAnimationFrame(() => {
      const turn = withTiming(360, { duration: 2000, reduceMotion });
      const growAndShrink = withSequence(reduceMotion, withTiming(0.5, half), withTiming(1, half));
      outerAngle.set(withRepeat(turn, -1, false, undefined, reduceMotion));
      progress.set(withRepeat(growAndShrink, -1, false, undefined, reduceMotion));
    });
    return () => cancelAnimationFrame(frame);
  }, [outerAngle, progress]);

  return {
    outerStyle: useAnimatedStyle(() => ({ transform: [{ rotate: `${outerAngle.get()}deg` }] })),
    drawingStyle: useAnimatedStyle(() => ({
      transform: [{ rotate: `${interpolate(progress.get(), PROGRESS, [0, 45, 360], 'clamp')}deg` }],
    })),
    circleProps: useAnimatedProps(() => ({
      strokeDashoffset: interpolate(progress.get(), PROGRESS, [280, 75, 280], 'clamp'),
    })),
  };
};
