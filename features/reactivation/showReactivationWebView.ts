import { NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import type { Voucher } from './vouchers/Voucher';

/** Leads to the host's page where a plan is taken up again, with a voucher if there is one. */
export const showReactivationWebView = (voucher?: Voucher) => {
  const parameters = voucher && {
    voucher: voucher.code,
    source: voucher.source,
    discount_communication_id: voucher.discountInfo?.discountCommunicationId ?? '',
  };
  NavigationDataAccess.events.openReactivationWebview(parameters).catch(console.error);
};
