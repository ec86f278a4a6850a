import { CashCreditModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { useBannerStorage } from './useBannerStorage';
import { useCashBalance } from './useCashBalance';

/** Not before the balance is known. */
export const useCashCreditBannerVisibility = () => {
  const isExplained = useFeatureIsEnabled(CashCreditModuleFeatureFlagKeys.CASH_CREDIT_SETTINGS_ONBOARDING);
  const { wasDismissed } = useBannerStorage();
  const { balance = 0, refetch } = useCashBalance();
  return { shouldShow: isExplained && !wasDismissed && balance > 0, refetch };
};
