import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/** Devices and browsers know both under the same names. */
type Placed = { offsetTop: number; scrollTop: number } | null;

/**
 * Keeps an element where the customer sees it while a press on it makes what stands above it grow: the screen scrolls on
 * by as much.
 */
export const useHeldPlace = (screen: RefObject<ScrollView | null>) => {
  const element = useRef<View>(null);
  const heldAt = useRef<number>(undefined);
  const getTop = () => (element.current as unknown as Placed)?.offsetTop ?? 0;

  useLayoutEffect(() => {
    const moved = heldAt.current === undefined ? 0 : getTop() - heldAt.current;
    if (moved === 0) return;
    heldAt.current = undefined;
    const { scrollTop } = screen.current as unknown as NonNullable<Placed>;
    screen.current?.scrollTo({ y: scrollTop + moved, animated: false });
  });

  const hold = () => {
    heldAt.current = getTop();
  };
  return { element, hold };
};
