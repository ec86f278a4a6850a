/*
 * Makes a star pressable, with a short bounce and a call that asks for that star's number. Pointer
 * presses and the space key share one handler.
 */
import { Pressable, type PressableProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { pressOnSpace } from '../../accessibility/pressOnSpace';
import { withSelectable } from '../../accessibility/withSelectable';
import type { VantileStyle } from '../../theme/stylesConfig';

const AnimatedPressable = withSelectable(Animated.createAnimatedComponent(Pressable));

interface Props extends Omit<PressableProps, 'style' | 'disabled'> {
  index: number;
  onChange?: (value: number) => void;
  disabled?: boolean;
  style?: VantileStyle;
}

/** Pops when it is pressed, and asks for its own number as the new rating. */
export const StarPressable = ({ index, onChange, disabled = false, style, ...props }: Props) => {
  // Starts at 1, the resting size, so nothing moves before the first press.
  const scale = useSharedValue(1);
  const animatedStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  // Jumps to 1.4 at once, then springs back to 1. The star at index 2 asks for a rating of 3.
  const press = () => {
    scale.set(1.4);
    scale.set(withSpring(1));
    onChange?.(index + 1);
  };

  // Placed after the spread, so this `onPress` replaces one passed in.
  return (
    <AnimatedPressable
      {...props}
      disabled={disabled}
      onPress={press}
      {...pressOnSpace(press, disabled)}
      style={[style, animatedStyle]}
    />
  );
};
