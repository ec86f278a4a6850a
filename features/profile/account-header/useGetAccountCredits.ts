import { CashCreditModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { useCustomerBalance } from '@libs/network/data/payments/customerBalance';
import { useGetCustomerCredit } from '@libs/network/data/referrals/customerCredit';

const getBalance = ({ amount }: { amount?: number }) => amount || 0;
const getCreditLeft = ({ creditLeft }: { creditLeft?: number }) => creditLeft || 0;

/** What the customer has left, in minor units: a cash balance, or credit where it hasn't become one yet. */
export const useGetAccountCredits = ({ customerUUID }: { customerUUID: string }) => {
  const isCashCredit = useFeatureIsEnabled(CashCreditModuleFeatureFlagKeys.CASH_CREDIT);
  const balance = useCustomerBalance(
    { customerUUID },
    { enabled: isCashCredit && customerUUID !== '', select: getBalance },
  );
  const credit = useGetCustomerCredit({}, { enabled: !isCashCredit, select: getCreditLeft });

  return { credit: (isCashCredit ? balance : credit).data, isLoading: balance.isLoading || credit.isLoading };
};
