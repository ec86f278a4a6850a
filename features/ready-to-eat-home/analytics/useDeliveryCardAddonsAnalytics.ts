import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { ANALYTICS_EVENTS, EVENT_CATEGORY, SCREEN_NAME } from './analyticsVocabulary';

export const useDeliveryCardAddonsAnalytics = () => {
  const trackEvent = useTrackEvent();
  return {
    trackAddonsCTAClick: () =>
      trackEvent({
        eventName: ANALYTICS_EVENTS.ADDONS_CTA_CLICK,
        eventCategory: EVENT_CATEGORY.CHOOSE_ADDONS,
        eventAction: 'Click',
        eventLabel: 'AddOns',
        screenName: SCREEN_NAME.DELIVERIES,
        tribe: Tribe.Menu,
      }),
  };
};
