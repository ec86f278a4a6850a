import { AnalyticsEventDestination, type AnalyticsParameters, type DefaultParams } from './analyticsEvents';
import { useAnalyticsTracker } from './useAnalyticsTracker';

/** The screen's name and the tribe usually come from the enclosing `AnalyticsProvider`. */
export type TrackedEvent = Omit<DefaultParams, 'screenName' | 'tribe'> &
  Partial<Pick<DefaultParams, 'screenName' | 'tribe'>>;

/**
 * Sends an analytics event, filled up from the scope around it, to Firebase unless it names others. Nothing waits for
 * it, and nothing fails with it: one that lacks a required key is logged, and the customer goes on.
 */
export const useTrackEvent = () => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();

  return (
    defaultParams: TrackedEvent,
    parameters?: AnalyticsParameters,
    destinations = [AnalyticsEventDestination.Firebase],
  ): void => {
    trackAnalyticsEvent({ defaultParams, parameters, destinations }).catch(console.error);
  };
};
