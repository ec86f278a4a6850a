/*
 * Tracks the steps of the opt-in: those of the app's own screen as 'Plans', those of the system's
 * dialog as 'Native'.
 */
import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';

const { Firebase, Adjust } = AnalyticsEventDestination;

export const useNotificationOptInAnalytics = () => {
  const trackEvent = useTrackEvent();

  // 'Plans' with 'Yes' becomes Onboarding_PlansNotificationPrompt with the action
  // plansNotificationPrompt; 'Yes' is sent as both label and user_action.
  const send = (prompt: 'Plans' | 'Native', action: string, destinations = [Firebase]) =>
    trackEvent(
      {
        eventName: `Onboarding_${prompt}NotificationPrompt`,
        eventCategory: 'onboarding',
        eventAction: `${prompt.toLowerCase()}NotificationPrompt`,
        eventLabel: action,
        screenName: 'Push Preprompt',
        tribe: Tribe.Conversions,
      },
      { user_action: action },
      destinations,
    );

  return {
    trackPrePromptImpression: () => send('Plans', 'impression'),
    trackPrePromptContinueClick: () => send('Plans', 'Yes'),
    trackPromptImpression: () => send('Native', 'impression'),
    // The one step that goes to Adjust as well as Firebase.
    trackPromptEnableClick: () => send('Native', 'Enable', [Firebase, Adjust]),
    trackPromptDisableClick: () => send('Native', 'Disable'),
  };
};
