import { useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { useAnimatedScrollHandler, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { collapseHeader, getScrollPosition } from './collapseHeader';

type Heights = Record<'container' | 'topSticky', number>;

/** Lets a header give way to the list below it. Scrolling and header stay on the UI thread. */
export const useAnimatedFlatListProps = () => {
  const [heights, setHeights] = useState<Partial<Heights>>({});
  const header = useRef<View>(null);
  // Before anything is seen: the list, which waits for it, would begin under its header, and then jump.
  useLayoutEffect(() => {
    const container = header.current?.getBoundingClientRect?.().height ?? 0;
    setHeights((current) => ({ ...current, container }));
  }, []);
  const headerOffset = useSharedValue(0);
  const lastPosition = useSharedValue(0);
  const { container = 0, topSticky = 0 } = heights;
  const collapsibleHeight = container - topSticky;

  const scrollHandler = useAnimatedScrollHandler((event) => {
    const position = getScrollPosition(event);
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
    /** Undefined until the header has been drawn. */
    containerHeight: heights.container,
    resetScrollPosition,
  };
};
