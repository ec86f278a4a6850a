import { getQVWeek } from '@libs/i18n/deliveryWeek';
import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';

export const useCashCreditBannerAnalytics = () => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();

  const track = (eventName: string, eventAction: string) =>
    void trackAnalyticsEvent({
      defaultParams: {
        eventName,
        eventCategory: 'cashCredit',
        eventAction,
        eventLabel: 'cashCreditSettingsCommunication',
        screenName: 'settings',
        tribe: Tribe.Payments,
      },
      parameters: { qvWeek: getQVWeek() },
      destinations: Object.values(AnalyticsEventDestination),
    });

  return {
    trackBannerDisplayed: () => track('CashCreditOnboardingBannerDisplayed', 'cashCreditOnboardingBannerDisplayed'),
    trackBannerDismissed: () => track('CashCreditOnboardingBannerDismissed', 'cashCreditOnboardingBannerDismissed'),
  };
};
