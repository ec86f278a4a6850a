import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { useVoucherRequests } from './useVoucherRequests';
import type { Voucher } from './Voucher';

/** The voucher that is applied to the plan. It stays so when the price with the next one can't be loaded. */
export const useActiveVoucher = (subscription?: ReactivationSubscription) => {
  const { translateRaw } = useT9n('reactivation');
  const { fetchVoucherPriceDetails } = useVoucherRequests();
  const [activeVoucher, setActiveVoucher] = useState<Voucher>();
  const [isApplyingVoucher, setIsApplyingVoucher] = useState(false);

  const applyVoucher = async (voucher: Voucher) => {
    setIsApplyingVoucher(true);
    const priceInfo =
      voucher.priceInfo ?? (subscription && (await fetchVoucherPriceDetails({ voucher, subscription })));
    setIsApplyingVoucher(false);
    if (!priceInfo) return;
    setActiveVoucher({ ...voucher, priceInfo });
    AccessibilityInfo.announceForAccessibility(translateRaw('homepage.header.plan_details.discount_applied_badge'));
  };

  return { activeVoucher, isApplyingVoucher, applyVoucher };
};
