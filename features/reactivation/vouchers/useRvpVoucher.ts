import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { useReactivationVoucher } from '../data/reactivationVoucher';
import { useVoucherQuery } from './useVoucherQuery';
import { useVoucherRequests } from './useVoucherRequests';
import { VoucherSource } from './Voucher';

/** The voucher that the company offers for the plan by itself. */
export const useRvpVoucher = (subscription?: ReactivationSubscription) => {
  const offer = useReactivationVoucher(subscription?.planId);
  const { fetchStatus, fetchDiscountInfo } = useVoucherRequests();

  const { voucher, isLoading } = useVoucherQuery({
    source: VoucherSource.RVP,
    code: offer.data?.voucherCode,
    subscription,
    fetch: async (code, plan) => {
      const [status, discountInfo] = await Promise.all([fetchStatus(code, plan), fetchDiscountInfo(code, plan)]);
      return { code, source: VoucherSource.RVP, status, discountInfo };
    },
  });
  return { voucher, isLoading: offer.isLoading || isLoading };
};
