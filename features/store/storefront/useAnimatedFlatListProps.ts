import { useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { useAnimatedScrollHandler, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

type Heights = Record<'container' | 'topSticky', number>;

/** How far the header is pushed up after the list has moved: by the same distance, until only its last row is left. */
export const collapseHeader = (offset: number, moved: number, collapsibleHeight: number) => {
  'worklet';
  return Math.min(Math.max(offset + moved, 0), Math.max(collapsibleHeight, 0));
};

/** Lets a header give way to the list below it. Scrolling and header stay on the UI thread. */
export const useAnimatedFlatListProps = () => {
  const [heights, setHeights] = useState<Partial<Heights>>({});
  const header = useRef<View>(null);
  // Measured before anything is seen: the list waits for the height, and would otherwise begin under its header and then jump.
  useLayoutEffect(() => {
    const container = header.current?.getBoundingClientRect?.().height ?? 0;
    setHeights((current) => ({ ...current, container }));
  }, []);
  const headerOffset = useSharedValue(0);
  const lastPosition = useSharedValue(0);
  const { container = 0, topSticky = 0 } = heights;
  const collapsibleHeight = container - topSticky;

  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    // Pulled down beyond its top, a list has a negative position.
    const position = Math.max(contentOffset.y, 0);
    headerOffset.set(collapseHeader(headerOffset.get(), position - lastPosition.get(), collapsibleHeight));
    lastPosition.set(position);
  });
  const headerStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -headerOffset.get() }] }));

  const onLayoutElement = (key: keyof Heights) => (event: LayoutChangeEvent) => {
    const { height } = event.nativeEvent.layout;
    setHeights((current) => (current[key] === height ? current : { ...current, [key]: height }));
  };
  const resetScrollPosition = () => {
    headerOffset.set(withTiming(0));
    lastPosition.set(0);
  };
  return {
    header,
    scrollHandler,
    headerStyle,
    onLayoutElement,
    containerHeight: container,
    isMeasured: heights.container !== undefined,
    resetScrollPosition,
  };
};
