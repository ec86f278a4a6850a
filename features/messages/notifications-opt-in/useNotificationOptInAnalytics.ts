import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';

const { Firebase, Adjust } = AnalyticsEventDestination;

export const useNotificationOptInAnalytics = () => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();

  const send = (prompt: 'Plans' | 'Native', action: string, destinations = [Firebase]) =>
    void trackAnalyticsEvent({
      defaultParams: {
        eventName: `Onboarding_${prompt}NotificationPrompt`,
        eventCategory: 'onboarding',
        eventAction: `${prompt.toLowerCase()}NotificationPrompt`,
        eventLabel: action,
        screenName: 'Push Preprompt',
        tribe: Tribe.Conversions,
      },
      destinations,
      parameters: { user_action: action },
    });

  return {
    trackPrePromptImpression: () => send('Plans', 'impression'),
    trackPrePromptContinueClick: () => send('Plans', 'Yes'),
    trackPromptImpression: () => send('Native', 'impression'),
    trackPromptEnableClick: () => send('Native', 'Enable', [Firebase, Adjust]),
    trackPromptDisableClick: () => send('Native', 'Disable'),
  };
};
