import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ViewabilityConfig, ViewToken } from 'react-native';
import { useRTEHomeAnalytics } from '../analytics/useRTEHomeAnalytics';
import type { EnrichedDelivery } from '../data/EnrichedDelivery';

/** A card that is higher than the screen has been seen once it fills half of it. */
const viewabilityConfig: ViewabilityConfig = { viewAreaCoveragePercentThreshold: 50, minimumViewTime: 100 };

/** Reports each card once, when the customer has seen it. */
export const useOrderCardDisplay = () => {
  const { trackOrderCardDisplay } = useRTEHomeAnalytics();
  const trackedCards = useRef(new Set<string>());
  // A list accepts no other callback once it is mounted: this one stays, and the effect has the latest tracker.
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
