import { useRef } from 'react';
import type { FlatList } from 'react-native';
import type { EnrichedDelivery } from '../data/EnrichedDelivery';

interface NotLaidOut {
  index: number;
  averageItemLength: number;
}

/** Long enough for a list to draw what it has just come to. */
const DRAWING_TIME = 100;
const MOST_ATTEMPTS = 5;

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
    /** The list knows no place for a card that it hasn't drawn: it comes near, draws the card and goes on from there. */
    onScrollToIndexFailed: ({ index, averageItemLength }: NotLaidOut) => {
      attempts.current += 1;
      if (attempts.current > MOST_ATTEMPTS) return;
      flatListRef.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
      setTimeout(() => scrollTo(index), DRAWING_TIME);
    },
  };
};
