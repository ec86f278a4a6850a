import type { HomefrontParams } from '@shop/navigation/HomeStackParamsList';
import { useEffect, useEffectEvent, useState } from 'react';
import { useReactivationBffSubscription } from './data/reactivationSubscription';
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
  link?: HomefrontParams;
}

/** A cancelled plan with the vouchers that make it cheaper. */
export const useReactivationBanner = ({ subscriptionId, link }: ReactivationBannerInputs) => {
  const { subscription, error, refetch } = useReactivationBffSubscription(subscriptionId);
  // A customer who follows a link wants an answer: a plan that could not be loaded is asked for again.
  const retry = useEffectEvent(() => {
    if (error) void refetch();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each link.
  useEffect(() => retry(), [link?.linkId]);

  const { activeVoucher, isApplyingVoucher, applyVoucher } = useActiveVoucher(subscription);
  const { userInputVoucher, ...userInput } = useUserInputVoucher(subscription);
  const { deeplinkVoucher, ...deeplink } = useDeeplinkVoucher({
    link,
    subscription,
    hasPlanFailed: error !== null,
    activeVoucher,
    isApplyingVoucher,
    applyVoucher,
  });
  const { voucher: storedVoucher } = useStoredVoucher(subscription);
  const { voucher: rvpVoucher } = useRvpVoucher(subscription);
  const [shouldShowUpdatePromoCodeModal, setShouldShowUpdatePromoCodeModal] = useState(false);

  // The first valid one is the best: what the customer has brought along comes before what the company offers.
  const availableVouchers = [userInputVoucher, deeplinkVoucher, storedVoucher, rvpVoucher];

  return {
    subscription,
    activeVoucher,
    /** The one to offer; undefined once a voucher is applied. */
    availableVoucher: activeVoucher ? undefined : availableVouchers.find(isValid),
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
