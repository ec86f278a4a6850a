import { createStylesConfig, InlineMessage, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useCashCreditBannerAnalytics } from './useCashCreditBannerAnalytics';
import { useBannerStorage, useCashCreditBannerVisibility } from './useCashCreditBannerVisibility';

const stylesConfig = createStylesConfig({
  card: {
    marginHorizontal: 'global.spacing.sm2',
    marginBottom: 'global.spacing.sm2',
    borderRadius: 'alias.borderRadius.button',
    overflow: 'hidden',
    backgroundColor: 'alias.color.elevation.background.level1.default',
  },
});

/** Explains, until it is closed once, what became of the credit that the account header shows. */
export const CashCreditOnboardingBanner = () => {
  const styles = useVantileStyles(stylesConfig);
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
    <View style={styles.card}>
      <InlineMessage
        variant="neutral"
        announcement={`${headline}. ${description}`}
        onPressClose={close}
        testID="cash-credit-onboarding-banner"
      >
        {`${headline}\n${description}`}
      </InlineMessage>
    </View>
  );
};
