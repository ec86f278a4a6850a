import { useUserSawPrice } from '@shop/analytics/useUserSawPrice';
import { useEffect, useEffectEvent } from 'react';
import type { Voucher } from '../vouchers/Voucher';

/** Reports the price with a voucher, once for each voucher that the customer is shown. */
export const useBannerTrackUserSawPrice = (voucher: Voucher | undefined, zipCode = '') => {
  const { trackUserSawPrice } = useUserSawPrice();

  const report = useEffectEvent((shown: Voucher, shownZipCode: string) => {
    if (!shown.priceInfo) return;
    trackUserSawPrice({
      widget: 'reactivationBanner',
      journey: 'reactivation',
      zipCode: shownZipCode,
      voucher: shown.code,
      ...shown.priceInfo.analyticsEventValues,
    });
  });
  useEffect(() => {
    if (voucher) report(voucher, zipCode);
  }, [voucher, zipCode]);
};
