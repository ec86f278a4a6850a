import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';

/** Reports that a customer emptied the box of its meals. Never fails: they are gone all the same. */
export const useDeselectMealsAnalytics = () => {
  const { data } = useAnalyticsContext();
  const { trackAnalyticsEvent } = useAnalyticsTracker();

  return async () => {
    const { customer_id, qvWeek, plan_id, subscriptionId } = data.parameters ?? {};
    const context = { customer_id, qvWeek, plan_id, subscriptionId };
    if (Object.values(context).some((value) => !value)) {
      console.warn('Missing required analytics context values for useDeselectMealsAnalytics:', context);
      return;
    }
    const screenName = data.defaultParams?.screenName ?? '';
    try {
      await trackAnalyticsEvent({
        defaultParams: {
          eventName: 'ShoppingActions_ClearSelections',
          eventCategory: 'Deselect',
          eventAction: 'ClearSelections',
          eventLabel: String(qvWeek),
          screenName,
          tribe: Tribe.ShoppingExperience,
        },
        parameters: { ...context, screen: screenName },
        destinations: [AnalyticsEventDestination.Firebase],
      });
    } catch (error) {
      console.error('Error tracking deselect meals:', error);
    }
  };
};
