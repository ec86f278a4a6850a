import { useEffect, useEffectEvent } from 'react';
import { cancelAnimation, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { ToastMessage } from './toastStore';

export const DEFAULT_TOAST_DURATION = 5000;
export const TOAST_FADE_DURATION = 300;

/** Fades a toast in, and out again when its time is over or `fadeOut` is called; `onHide` then clears it. */
export const useToastAnimation = (toast: ToastMessage | null, onHide: () => void) => {
  const opacity = useSharedValue(0);

  const fadeOut = () => {
    cancelAnimation(opacity);
    opacity.set(
      withTiming(0, { duration: TOAST_FADE_DURATION }, (isFinished) => {
        // An interrupted fade belongs to a toast that a newer one has replaced.
        if (isFinished) scheduleOnRN(onHide);
      }),
    );
  };
  const endShowing = useEffectEvent(fadeOut);

  useEffect(() => {
    if (!toast) {
      opacity.set(0);
      return;
    }
    opacity.set(withTiming(1, { duration: TOAST_FADE_DURATION }));
    const timer =
      toast.autoHide === false ? undefined : setTimeout(() => endShowing(), toast.duration ?? DEFAULT_TOAST_DURATION);
    return () => {
      clearTimeout(timer);
      cancelAnimation(opacity);
    };
  }, [toast, opacity]);

  const animatedStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return { animatedStyle, fadeOut };
};
