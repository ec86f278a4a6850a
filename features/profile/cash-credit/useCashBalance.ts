import { CashCreditModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import { useCustomerBalance } from '@libs/network/data/payments/customerBalance';

const getUuid = ({ uuid }: { uuid?: string }) => uuid;
const getAmount = ({ amount }: { amount?: number }) => amount || 0;

/** The cash balance that replaces the customer's credit, in minor units; undefined for those who still have credit. */
export const useCashBalance = () => {
  const isCashCredit = useFeatureIsEnabled(CashCreditModuleFeatureFlagKeys.CASH_CREDIT);
  const { data: customerUUID = '' } = useCustomerInfo({}, { select: getUuid });
  const enabled = isCashCredit && customerUUID !== '';
  const { data, isLoading, refetch } = useCustomerBalance({ customerUUID }, { enabled, select: getAmount });
  return { isCashCredit, balance: isCashCredit ? data : undefined, isLoading, refetch };
};
