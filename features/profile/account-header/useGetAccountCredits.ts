import { useGetCustomerCredit } from '@libs/network/data/referrals/customerCredit';
import { useCashBalance } from '../cash-credit/useCashBalance';

const getCreditLeft = ({ creditLeft }: { creditLeft?: number }) => creditLeft || 0;

/** What the customer has left, in minor units: a cash balance, or credit where it hasn't become one yet. */
export const useGetAccountCredits = () => {
  const { isCashCredit, balance, isLoading } = useCashBalance();
  const credit = useGetCustomerCredit({}, { enabled: !isCashCredit, select: getCreditLeft });
  return { credit: isCashCredit ? balance : credit.data, isLoading: isLoading || credit.isLoading };
};
