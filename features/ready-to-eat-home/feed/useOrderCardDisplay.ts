import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ViewabilityConfig, ViewToken } from 'react-native';
import { useRTEHomeAnalytics } from '../analytics/useRTEHomeAnalytics';
import type { EnrichedDelivery } from '../data/EnrichedDelivery';

/** A card counts as seen when all of it shows, or when it fills half of the list: some are higher than the screen. */
const viewabilityConfig: ViewabilityConfig = { viewAreaCoveragePercentThreshold: 50, minimumViewTime: 100 };

/** Sends the display event of each card once, when the customer first sees it. */
export const useOrderCardDisplay = () => {
  const { trackOrderCardDisplay } = useRTEHomeAnalytics();
  const trackedCards = useRef(new Set<string>());
  // A mounted list refuses another callback, and the tracker is a new one at each drawing. So the list sets a state.
  const [seen, setSeen] = useState<{ viewableItems: ViewToken<EnrichedDelivery>[] }>();

  const track = useEffectEvent((tokens: ViewToken<EnrichedDelivery>[]) => {
    for (const { item } of tokens) {
      const key = `${item.id}_${item.week}`;
      if (trackedCards.current.has(key)) continue;
      trackedCards.current.add(key);
      trackOrderCardDisplay(item);
    }
  });
  useEffect(() => {
    if (seen) track(seen.viewableItems);
  }, [seen]);

  return { viewabilityConfig, onViewableItemsChanged: setSeen };
};
