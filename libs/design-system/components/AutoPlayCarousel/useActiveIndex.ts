import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { getItemIndex } from '../Carousel/pagingList';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export const useActiveIndex = (itemWidth: number) => {
  const [activeIndex, setActiveIndex] = useState(0);
  const getIndex = ({ nativeEvent }: ScrollEvent) => getItemIndex(nativeEvent.contentOffset?.x ?? 0, itemWidth);

  return {
    activeIndex,
    onScroll: (event: ScrollEvent) => {
      // Without a width there is no telling where the list stands: the old index stays.
      if (itemWidth !== 0) setActiveIndex(getIndex(event));
    },
    onMomentumScrollEnd: (event: ScrollEvent) => setActiveIndex(getIndex(event)),
  };
};
