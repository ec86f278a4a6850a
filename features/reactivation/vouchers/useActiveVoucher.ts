import { useState } from 'react';
import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { useVoucherRequests } from './useVoucherRequests';
import type { Voucher } from './Voucher';

/** The voucher with which the plan is shown. One whose price can't be had leaves the last one in place. */
export const useActiveVoucher = (subscription?: ReactivationSubscription | null) => {
  const { fetchPriceInfo } = useVoucherRequests();
  const [activeVoucher, setActiveVoucher] = useState<Voucher>();
  const [isApplyingVoucher, setIsApplyingVoucher] = useState(false);

  const applyVoucher = async (voucher: Voucher) => {
    setIsApplyingVoucher(true);
    const priceInfo = voucher.priceInfo ?? (subscription && (await fetchPriceInfo(voucher.code, subscription)));
    if (priceInfo) setActiveVoucher({ ...voucher, priceInfo });
    setIsApplyingVoucher(false);
  };

  return { activeVoucher, isApplyingVoucher, applyVoucher };
};
