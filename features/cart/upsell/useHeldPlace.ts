import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/** Devices and browsers know both under the same names. */
type Placed = { offsetTop: number; scrollTop: number } | null;

/** Milliseconds in which a press shows. One that the customer takes back, when asked for the age, holds nothing. */
const LASTS = 1000;

/**
 * Keeps an element where the customer sees it while a press on it makes what stands above it grow: the screen scrolls on
 * by as much.
 */
export const useHeldPlace = (screen: RefObject<ScrollView | null>) => {
  const element = useRef<View>(null);
  const held = useRef({ top: 0, until: 0 });
  const getTop = () => (element.current as unknown as Placed)?.offsetTop ?? 0;

  useLayoutEffect(() => {
    if (Date.now() > held.current.until) return;
    const moved = getTop() - held.current.top;
    if (moved === 0) return;
    held.current.until = 0;
    const { scrollTop } = screen.current as unknown as NonNullable<Placed>;
    screen.current?.scrollTo({ y: scrollTop + moved, animated: false });
  });

  const hold = () => {
    held.current = { top: getTop(), until: Date.now() + LASTS };
  };
  return { element, hold };
};
