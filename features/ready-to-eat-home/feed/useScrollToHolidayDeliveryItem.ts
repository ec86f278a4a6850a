import { useRef } from 'react';
import type { FlatList } from 'react-native';
import type { EnrichedDelivery } from '../data/EnrichedDelivery';

interface NotLaidOut {
  index: number;
  averageItemLength: number;
}

/** How long the list needs to draw the cards at a new place, in milliseconds. */
const DRAWING_TIME = 100;
const MOST_ATTEMPTS = 5;

/** Scrolls the feed to the first delivery that was moved because of a holiday. */
export const useScrollToHolidayDeliveryItem = (deliveries: readonly EnrichedDelivery[], coveredHeight: number) => {
  const flatListRef = useRef<FlatList<EnrichedDelivery>>(null);
  const attempts = useRef(0);
  const scrollTo = (index: number) =>
    flatListRef.current?.scrollToIndex({ index, viewOffset: coveredHeight, animated: true });

  return {
    flatListRef,
    scrollToHolidayDelivery: () => {
      attempts.current = 0;
      const index = deliveries.findIndex(({ flags }) => flags.isHolidayDelivery);
      if (index >= 0) scrollTo(index);
    },
    /** The list can't find a card that it hasn't drawn. So it goes to about the right place, draws, and tries again. */
    onScrollToIndexFailed: ({ index, averageItemLength }: NotLaidOut) => {
      attempts.current += 1;
      if (attempts.current > MOST_ATTEMPTS) return;
      flatListRef.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
      setTimeout(() => scrollTo(index), DRAWING_TIME);
    },
  };
};
