import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { useReactivationVoucher } from '../data/reactivationVoucher';
import { useVoucherQuery } from './useVoucherQuery';
import { useVoucherRequests } from './useVoucherRequests';
import { VoucherSource } from './Voucher';

/** The voucher that the company offers for the plan by itself. */
export const useRvpVoucher = (subscription?: ReactivationSubscription) => {
  const offer = useReactivationVoucher(subscription?.planId);
  const { validateVoucherForSubscription, fetchDiscountCommunication } = useVoucherRequests();

  return useVoucherQuery({
    source: VoucherSource.RVP,
    code: offer.data?.voucherCode,
    subscription,
    fetch: async (unchecked, plan) => {
      const [voucher, discountInfo] = await Promise.all([
        validateVoucherForSubscription(unchecked, plan),
        // The banner can offer a voucher without the texts about its discount.
        fetchDiscountCommunication(unchecked, plan).catch(() => undefined),
      ]);
      return { ...voucher, discountInfo };
    },
  });
};
