import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { ANALYTICS_EVENTS, EVENT_CATEGORY, SCREEN_NAME } from './analyticsVocabulary';
import { useHomeEvent } from './useHomeEvent';

export const useDeliveryCardAddonsAnalytics = () => {
  const send = useHomeEvent();
  return {
    trackAddonsCTAClick: () =>
      send('addons CTA click', {
        eventName: ANALYTICS_EVENTS.ADDONS_CTA_CLICK,
        eventCategory: EVENT_CATEGORY.CHOOSE_ADDONS,
        eventAction: 'Click',
        eventLabel: 'AddOns',
        screenName: SCREEN_NAME.DELIVERIES,
        tribe: Tribe.Menu,
      }),
  };
};
