import { useState } from 'react';
import { useReactivationSubscription } from './data/reactivationSubscription';
import { showReactivationWebView } from './showReactivationWebView';
import { useActiveVoucher } from './vouchers/useActiveVoucher';
import { useDeeplinkVoucher } from './vouchers/useDeeplinkVoucher';
import { useRvpVoucher } from './vouchers/useRvpVoucher';
import { useStoredVoucher } from './vouchers/useStoredVoucher';
import { useUserInputVoucher } from './vouchers/useUserInputVoucher';
import { isValid } from './vouchers/Voucher';

export interface ReactivationBannerInputs {
  /** Of the cancelled plan. */
  subscriptionId: string | null;
  /** Of the link that opened the home; a stand-in where that link has none. */
  deeplinkVoucherCode?: string;
  shouldTriggerReactivationWebView?: boolean;
}

/** A cancelled plan with the vouchers that make it cheaper. */
export const useReactivationBanner = ({
  subscriptionId,
  deeplinkVoucherCode,
  shouldTriggerReactivationWebView = false,
}: ReactivationBannerInputs) => {
  const { data: subscription, isLoading } = useReactivationSubscription(subscriptionId);
  const { activeVoucher, isApplyingVoucher, applyVoucher } = useActiveVoucher(subscription);
  const { userInputVoucher, ...userInput } = useUserInputVoucher(subscription);
  const { deeplinkVoucher, isLoadingDeeplinkVoucher, ...deeplink } = useDeeplinkVoucher({
    code: deeplinkVoucherCode,
    shouldTriggerReactivationWebView,
    subscription,
    activeVoucher,
    isApplyingVoucher,
    applyVoucher,
  });
  const stored = useStoredVoucher(subscription);
  const rvp = useRvpVoucher(subscription);
  const [shouldShowUpdatePromoCodeModal, setShouldShowUpdatePromoCodeModal] = useState(false);

  // What the customer brought along comes before what the company offers.
  const bestVoucher = [userInputVoucher, deeplinkVoucher, stored.voucher, rvp.voucher].find(isValid);

  return {
    subscription,
    /** Not for a plan that could not be loaded. */
    hasBanner: isLoading || Boolean(subscription),
    isLoadingVouchers: isLoading || isLoadingDeeplinkVoucher || stored.isLoading || rvp.isLoading,
    activeVoucher,
    /** Could be applied, while none is. */
    availableVoucher: activeVoucher ? undefined : bestVoucher,
    applyVoucher,
    userInputVoucher,
    ...userInput,
    ...deeplink,
    shouldShowUpdatePromoCodeModal,
    showUpdatePromoCodeModal: () => setShouldShowUpdatePromoCodeModal(true),
    hideUpdatePromoCodeModal: () => setShouldShowUpdatePromoCodeModal(false),
    showReactivationWebViewWithActiveVoucher: () => showReactivationWebView(activeVoucher),
  };
};
