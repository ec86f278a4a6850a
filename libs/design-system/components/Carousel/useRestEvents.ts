import { useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const STILL_FOR_MS = 100;

/** Calls `onRest` when a swipe has come to rest. Browsers have no event for that: nothing has moved for a while. */
export const useRestEvents = (onRest: (event: ScrollEvent) => void) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  if (Platform.OS !== 'web') return { onMomentumScrollEnd: onRest };

  return {
    // The arrow keys scroll what has the focus.
    tabIndex: 0 as const,
    scrollEventThrottle: 16,
    onScroll: (event: ScrollEvent) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => onRest(event), STILL_FOR_MS);
    },
  };
};
