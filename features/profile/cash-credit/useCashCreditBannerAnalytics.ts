import { getQVWeek } from '@libs/i18n/deliveryWeek';
import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';

export const useCashCreditBannerAnalytics = () => {
  const trackEvent = useTrackEvent();

  const track = (eventName: string, eventAction: string) =>
    trackEvent(
      {
        eventName,
        eventCategory: 'cashCredit',
        eventAction,
        eventLabel: 'cashCreditSettingsCommunication',
        screenName: 'settings',
        tribe: Tribe.Payments,
      },
      { qvWeek: getQVWeek() },
      Object.values(AnalyticsEventDestination),
    );

  return {
    trackBannerDisplayed: () => track('CashCreditOnboardingBannerDisplayed', 'cashCreditOnboardingBannerDisplayed'),
    trackBannerDismissed: () => track('CashCreditOnboardingBannerDismissed', 'cashCreditOnboardingBannerDismissed'),
  };
};
