import { useGetCustomerCredit } from '@libs/network/data/referrals/customerCredit';
import { useCashBalance } from '../cash-credit/useCashBalance';

const getCreditLeft = ({ creditLeft }: { creditLeft?: number }) => creditLeft || 0;

/** The customer's cash balance, or the credit of those who have no cash balance yet, in minor units. */
export const useGetAccountCredits = () => {
  const { isCashCredit, balance, isLoading } = useCashBalance();
  const credit = useGetCustomerCredit({}, { enabled: !isCashCredit, select: getCreditLeft });
  return { credit: isCashCredit ? balance : credit.data, isLoading: isLoading || credit.isLoading };
};
