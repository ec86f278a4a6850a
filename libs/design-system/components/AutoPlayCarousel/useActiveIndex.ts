/*
 * Turns scroll offsets into the index of the current page.
 */
import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { getItemIndex } from '../Carousel/pagingList';

/** Follows the scrolling. */
export const useActiveIndex = (itemWidth: number) => {
  const [activeIndex, setActiveIndex] = useState(0);
  // Serves both events, so the resting offset has the last word. Setting an unchanged index runs
  // no effects.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setActiveIndex(getItemIndex(nativeEvent.contentOffset.x, itemWidth));

  return { activeIndex, onScroll: follow, onMomentumScrollEnd: follow };
};
