import { useLocalStorage } from '@bridge/localStorage';
import { useState } from 'react';
import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { useVoucherQuery } from './useVoucherQuery';
import { useVoucherRequests } from './useVoucherRequests';
import { type DiscountInfo, VoucherSource } from './Voucher';

export const STORED_VOUCHER_KEY = 'reactivation_voucher_cache';

interface StoredVoucher {
  code?: string;
  /** Milliseconds since 1970. */
  validUntil?: number;
  discountInfo?: DiscountInfo;
}

/** A voucher that the host's side of the app has left in the storage, such as before the customer signed in. */
export const useStoredVoucher = (subscription?: ReactivationSubscription) => {
  const { getObject } = useLocalStorage();
  const { validateVoucherForSubscription } = useVoucherRequests();
  const [{ code, discountInfo }] = useState((): StoredVoucher => {
    const stored = getObject<StoredVoucher>(STORED_VOUCHER_KEY);
    return stored?.validUntil && stored.validUntil >= Date.now() ? stored : {};
  });

  return useVoucherQuery({
    source: VoucherSource.STORED,
    code,
    subscription,
    fetch: (unchecked, plan) => validateVoucherForSubscription({ ...unchecked, discountInfo }, plan),
  });
};
