import { CashCreditModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { useCustomerBalance } from '@libs/network/data/payments/customerBalance';
import { useCustomerUuid } from '../account-header/useCustomerUuid';
import { useBannerStorage } from './useBannerStorage';

const { CASH_CREDIT, CASH_CREDIT_SETTINGS_ONBOARDING } = CashCreditModuleFeatureFlagKeys;

const hasCredit = ({ amount = 0 }: { amount?: number }) => amount > 0;

export const useCashCreditBannerVisibility = () => {
  const customerUUID = useCustomerUuid();
  const isCashCredit = useFeatureIsEnabled(CASH_CREDIT);
  const isExplained = useFeatureIsEnabled(CASH_CREDIT_SETTINGS_ONBOARDING);
  const { wasDismissed } = useBannerStorage();
  const balance = useCustomerBalance(
    { customerUUID },
    { enabled: isCashCredit && customerUUID !== '', select: hasCredit },
  );

  return {
    shouldShow: isCashCredit && isExplained && !wasDismissed && balance.data === true,
    isLoading: !isCashCredit || customerUUID === '' || balance.isLoading,
    refetch: balance.refetch,
  };
};
