import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import type { EnrichedDelivery } from '../data/EnrichedDelivery';
import { ANALYTICS_EVENTS, EVENT_CATEGORY, SCREEN_NAME } from './analyticsVocabulary';
import { describeOrderCard } from './describeOrderCard';

export const useRTEHomeAnalytics = () => {
  const trackEvent = useTrackEvent();

  return {
    trackSwitchBrandVariation: (tabIndex: number) => {
      const eventLabel = tabIndex === 0 ? 'Meals' : 'Supplements';
      trackEvent({
        eventName: ANALYTICS_EVENTS.SWITCH_BRAND_VARIATION,
        eventCategory: `${eventLabel}Toggle`,
        eventAction: 'Click',
        eventLabel,
        screenName: SCREEN_NAME.DELIVERIES,
        tribe: Tribe.RTEExpansion,
      });
    },
    trackHomepageDisplay: (weekStatus: string) =>
      trackEvent(
        {
          eventName: ANALYTICS_EVENTS.HOMEPAGE_DISPLAY,
          eventCategory: EVENT_CATEGORY.LANDING,
          eventAction: 'homepage|display',
          eventLabel: weekStatus,
          screenName: SCREEN_NAME.HOME,
          tribe: Tribe.CustomerOrderManagement,
        },
        { week_status: weekStatus },
      ),
    trackOrderCardDisplay: (delivery: EnrichedDelivery) => {
      const { label, parameters } = describeOrderCard(delivery);
      trackEvent(
        {
          eventName: ANALYTICS_EVENTS.ORDER_CARD_DISPLAY,
          eventCategory: EVENT_CATEGORY.WEEKLY_ORDER_CARD,
          eventAction: 'weeklyOrderCard|display',
          eventLabel: label,
          screenName: SCREEN_NAME.HOME,
          tribe: Tribe.Engagement,
        },
        parameters,
      );
    },
  };
};
