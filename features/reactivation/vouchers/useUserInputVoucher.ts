import { useState } from 'react';
import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { useVoucherRequests } from './useVoucherRequests';
import { type Voucher, VoucherSource, VoucherStatus } from './Voucher';

/** The last code that the customer has typed and sent. */
export const useUserInputVoucher = (subscription?: ReactivationSubscription) => {
  const { validateWithDiscount } = useVoucherRequests();
  const [userInputVoucher, setUserInputVoucher] = useState<Voucher>();
  const [isUserInputVoucherValidating, setIsValidating] = useState(false);

  const addUserInputVoucher = async (code: string) => {
    if (!subscription) return undefined;
    setIsValidating(true);
    const unchecked: Voucher = { code, source: VoucherSource.USER_INPUT, status: VoucherStatus.PENDING };
    const voucher = await validateWithDiscount(unchecked, subscription).catch(() => unchecked);
    setUserInputVoucher(voucher);
    setIsValidating(false);
    return voucher;
  };

  return { userInputVoucher, isUserInputVoucherValidating, addUserInputVoucher };
};
