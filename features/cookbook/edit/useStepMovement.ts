import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { getShift, type StepDrag } from './stepDrag';

const LIFT = { duration: 150 };
const SLIDE = { duration: 200 };

/** The dragged row follows the finger, and the others make room for it. */
export const useStepMovement = (index: number, drag: StepDrag | undefined, scale: number) => {
  const offset = useSharedValue(0);
  const isHeld = drag?.from === index;
  const isTarget = drag?.to === index;
  const shift = drag && !isHeld ? getShift(index, drag) * scale : 0;

  const look = useAnimatedStyle(() => {
    if (isHeld) {
      return {
        transform: [{ translateY: offset.get() }],
        zIndex: 1000,
        elevation: 10,
        opacity: withTiming(0.9, LIFT),
        shadowOpacity: withTiming(0.3, LIFT),
      };
    }
    return {
      transform: [{ translateY: shift === 0 || isTarget ? shift : withTiming(shift, SLIDE) }],
      zIndex: 1,
      elevation: 0,
      opacity: 1,
      shadowOpacity: 0,
    };
  });
  return { offset, look };
};
