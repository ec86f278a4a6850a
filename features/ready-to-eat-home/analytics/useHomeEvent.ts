import {
  AnalyticsEventDestination,
  type AnalyticsParameters,
  type DefaultParams,
} from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';

/** Sends an event of the home. Nothing waits for it; the subject names it in the log if it fails. */
export const useHomeEvent = () => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();
  return (subject: string, defaultParams: DefaultParams, parameters?: AnalyticsParameters): void => {
    const destinations = [AnalyticsEventDestination.Firebase];
    trackAnalyticsEvent({ defaultParams, parameters, destinations }).catch((error) =>
      console.error(`Error tracking ${subject}:`, error),
    );
  };
};
