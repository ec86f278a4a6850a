import {
  AnalyticsEventDestination,
  type AnalyticsParameters,
  type DefaultParams,
} from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';

/**
 * Sends an event of the shop to Firebase, filled up from the scope around it. Nothing waits for it: one that was
 * declared without its required keys is logged, and the customer goes on.
 */
export const useShoppingEvent = () => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();

  return (defaultParams: Partial<DefaultParams>, parameters?: AnalyticsParameters): void => {
    const destinations = [AnalyticsEventDestination.Firebase];
    trackAnalyticsEvent({ defaultParams, parameters, destinations }).catch(console.error);
  };
};
