import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';

/** Which of the ways to the host's reactivation page an event is about. */
export enum ReactivateButtonLabel {
  reactivateButton = '-',
  reviewDetailsButton = 'review-details',
}

const { Firebase, Adjust } = AnalyticsEventDestination;

export const useReactivateButtonAnalytics = (eventLabel: ReactivateButtonLabel) => {
  const trackEvent = useTrackEvent();

  const track = (eventAction: 'CTAdisplay' | 'CTAclick') =>
    trackEvent(
      {
        eventName: `Reactivate_${eventAction}`,
        eventAction,
        eventLabel,
        eventCategory: 'Reactivation',
        tribe: Tribe.Conversions,
      },
      undefined,
      [Firebase, Adjust],
    );

  return {
    trackReactivationButtonDisplay: () => track('CTAdisplay'),
    trackReactivationButtonClick: () => track('CTAclick'),
  };
};
