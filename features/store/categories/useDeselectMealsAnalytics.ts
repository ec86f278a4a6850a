import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';

/** Reports that a customer emptied the box of its meals. */
export const useDeselectMealsAnalytics = () => {
  const { data } = useAnalyticsContext();
  const trackEvent = useTrackEvent();

  return () => {
    const { customer_id, qvWeek, plan_id, subscriptionId } = data.parameters ?? {};
    const context = { customer_id, qvWeek, plan_id, subscriptionId };
    if (Object.values(context).some((value) => !value)) {
      console.warn('Missing required analytics context values for useDeselectMealsAnalytics:', context);
      return;
    }
    const screenName = data.defaultParams?.screenName ?? '';
    trackEvent(
      {
        eventName: 'ShoppingActions_ClearSelections',
        eventCategory: 'Deselect',
        eventAction: 'ClearSelections',
        eventLabel: String(qvWeek),
        screenName,
        tribe: Tribe.ShoppingExperience,
      },
      { ...context, screen: screenName },
    );
  };
};
