import { InlineMessage } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useEffect, useEffectEvent } from 'react';
import { Section } from '../elements/Section';
import { useCashCreditBannerAnalytics } from './useCashCreditBannerAnalytics';
import { useBannerStorage, useCashCreditBannerVisibility } from './useCashCreditBannerVisibility';

/** Explains that the credit in the account header is a cash balance now. Once closed, it never comes back. */
export const CashCreditOnboardingBanner = () => {
  const { translateRaw } = useT9n('main');
  const { shouldShow, refetch } = useCashCreditBannerVisibility();
  const { dismissBanner } = useBannerStorage();
  const { trackBannerDisplayed, trackBannerDismissed } = useCashCreditBannerAnalytics();

  const reportDisplay = useEffectEvent(trackBannerDisplayed);
  useEffect(() => {
    if (shouldShow) reportDisplay();
  }, [shouldShow]);

  if (!shouldShow) return null;

  const headline = translateRaw('account.settings.cash.credits.banner.headline');
  const description = translateRaw('account.settings.cash.credits.banner.description');
  const close = () => {
    dismissBanner();
    trackBannerDismissed();
    void refetch();
  };

  return (
    <Section>
      <InlineMessage
        variant="neutral"
        announcement={`${headline}. ${description}`}
        onPressClose={close}
        testID="cash-credit-onboarding-banner"
      >
        {`${headline}\n${description}`}
      </InlineMessage>
    </Section>
  );
};
