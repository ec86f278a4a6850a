import { type RefObject, useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import {
  Easing,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useVantileTheme } from '../../theme/VantileThemeProvider';

const TRANSITION = { duration: 200, easing: Easing.inOut(Easing.quad) };

interface Options {
  focused: boolean;
  floating: boolean;
  /** Text also keeps the label up. A ref that is read after each render: typing alone causes none. */
  typedText?: RefObject<string>;
  colors: { inactive: string; active: string };
  /** From the label's resting place to the frame's top edge. */
  shift: { x: number; y: number };
}

/** Moves a label from inside a field, where it rests like a placeholder, up onto the frame and back. */
export const useFloatingLabel = ({ focused, floating, typedText, colors, shift }: Options) => {
  const { fontFamily, fontSize } = useVantileTheme().global;
  const target = useRef(floating);
  const progress = useSharedValue(floating ? 1 : 0);
  const labelHeight = useSharedValue(0);

  useEffect(() => {
    const next = floating || Boolean(typedText?.current);
    if (next === target.current) return;
    target.current = next;
    progress.set(withTiming(next ? 1 : 0, TRANSITION));
  });

  const { active, inactive } = colors;
  const { x, y } = shift;
  const { bodyM, bodyXs } = fontSize.body;
  const animatedStyle = useAnimatedStyle(() => {
    const between = (from: number, to: number) => interpolate(progress.get(), [0, 1], [from, to], 'clamp');
    return {
      color: interpolateColor(progress.get(), [0, 1], [inactive, active]),
      fontSize: between(bodyM, bodyXs),
      transform: [{ translateX: between(0, -x) }, { translateY: between(0, -y - labelHeight.get() / 2) }],
    };
  });

  return {
    labelStyle: [{ fontFamily: focused ? fontFamily.bodyBold : fontFamily.bodyRegular }, animatedStyle],
    /** For the `MeasuringLabel`. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => labelHeight.set(nativeEvent.layout.height),
  };
};
