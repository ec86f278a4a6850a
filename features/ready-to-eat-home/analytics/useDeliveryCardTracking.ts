import { PlanDataAccess } from '@bridge/repositories/plan';
import { type AnalyticsParameters, type DefaultParams, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { SCREEN_NAME } from '@shop/analytics/analyticsValues';
import { useGetRouteName } from '@shop/analytics/useGetRouteName';
import { ANALYTICS_EVENTS, EVENT_CATEGORY } from './analyticsVocabulary';

/** The events of the buttons on a delivery's card. */
export const useDeliveryCardTracking = () => {
  const trackEvent = useTrackEvent();
  const getRouteName = useGetRouteName();

  const send = (event: Omit<DefaultParams, 'screenName' | 'tribe'>, parameters?: AnalyticsParameters) =>
    trackEvent(
      { ...event, screenName: getRouteName() ?? SCREEN_NAME.UNKNOWN, tribe: Tribe.CustomerOrderManagement },
      parameters,
    );

  return {
    trackUnpauseDeliveryClick: (week: string) => {
      const planId = PlanDataAccess.queries.peekPlanId() ?? '';
      send(
        {
          eventName: ANALYTICS_EVENTS.UNPAUSE_SUBMIT,
          eventCategory: EVENT_CATEGORY.UNPAUSE_SUBMIT,
          eventAction: 'homeMenu',
          eventLabel: `${week}|${planId}`,
        },
        { plan_id: planId, qv_week: week, user_action: 'homeMenu' },
      );
    },
    trackRateMealsButtonClick: (week: string) =>
      send(
        {
          eventName: ANALYTICS_EVENTS.RATE_MEALS_CTA_CLICK,
          eventCategory: EVENT_CATEGORY.REVIEW_MEALS,
          eventAction: 'rateMeals|ClickCTA',
          eventLabel: week,
        },
        { menu_week: week },
      ),
    trackDeliveryStatusClick: (status: string, deliveryDate: string) =>
      send(
        {
          eventName: ANALYTICS_EVENTS.DELIVERY_STATUS_CLICK,
          eventCategory: EVENT_CATEGORY.DELIVERY_TRACKING,
          eventAction: 'Click',
          eventLabel: `${status}|${deliveryDate}`,
        },
        { delivery_status: status, delivery_date: deliveryDate },
      ),
    trackChangeMealsCTAClick: (subscriptionId: string, week: string) =>
      send({
        eventName: ANALYTICS_EVENTS.CHANGE_MEALS_CTA_CLICK,
        eventCategory: EVENT_CATEGORY.CHANGE_MEALS,
        eventAction: 'CTAClick',
        eventLabel: `${subscriptionId}|${week}`,
      }),
  };
};
