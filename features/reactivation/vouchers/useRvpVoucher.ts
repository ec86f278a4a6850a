import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { useReactivationVoucher } from '../data/reactivationVoucher';
import { useVoucherQuery } from './useVoucherQuery';
import { useVoucherRequests } from './useVoucherRequests';
import { VoucherSource } from './Voucher';

/** The voucher that the company offers for the plan by itself. */
export const useRvpVoucher = (subscription?: ReactivationSubscription) => {
  const offer = useReactivationVoucher(subscription?.planId);
  const { fetchStatus, fetchDiscountInfo } = useVoucherRequests();

  return useVoucherQuery({
    source: VoucherSource.RVP,
    code: offer.data?.voucherCode,
    subscription,
    fetch: async (code, plan) => {
      const [status, discountInfo] = await Promise.all([
        fetchStatus(code, plan),
        // The banner can offer a voucher without the texts about its discount.
        fetchDiscountInfo(code, plan).catch(() => undefined),
      ]);
      return { code, source: VoucherSource.RVP, status, discountInfo };
    },
  });
};
