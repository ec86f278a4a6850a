import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { useEffect, useEffectEvent } from 'react';

/** Reports each opening of the store, with the week that it opened on. */
export const useStorefrontDisplayEvent = () => {
  const trackEvent = useTrackEvent();

  const report = useEffectEvent(() => {
    const { selectedWeekId, selectedWeekItem: week } = useStorefrontStore.getState();
    const label = [week?.deliveryState, week?.isEditable, selectedWeekId, week?.cutOffDate, '[meal_choice]'];
    trackEvent(
      {
        eventName: 'Navigation_StoreFrontDisplay',
        eventCategory: 'weekChoice',
        eventAction: 'storeFront|display',
        eventLabel: label.join('|'),
      },
      { ui_element: '', personal_cutoff_date: week?.cutOffDate },
    );
  });
  useEffect(() => report(), []);
};
