import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';

/** Which of the ways to the host's reactivation page an event is about. */
export enum ReactivateButtonLabel {
  reactivateButton = '-',
  reviewDetailsButton = 'review-details',
}

const { Firebase, Adjust } = AnalyticsEventDestination;

export const useReactivateButtonAnalytics = (eventLabel: ReactivateButtonLabel) => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();

  const track = (eventAction: 'CTAdisplay' | 'CTAclick') =>
    void trackAnalyticsEvent({
      defaultParams: {
        eventName: `Reactivate_${eventAction}`,
        eventAction,
        eventLabel,
        eventCategory: 'Reactivation',
        tribe: Tribe.Conversions,
      },
      destinations: [Firebase, Adjust],
    }).catch(console.error);

  return {
    trackReactivationButtonDisplay: () => track('CTAdisplay'),
    trackReactivationButtonClick: () => track('CTAclick'),
  };
};
