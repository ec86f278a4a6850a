import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { showReactivationWebView } from '../showReactivationWebView';
import { isSyntheticNoVoucherCode } from '../syntheticVoucherCode';
import { handleOnce } from './handleOnce';
import type { useActiveVoucher } from './useActiveVoucher';
import { useVoucherQuery } from './useVoucherQuery';
import { useVoucherRequests } from './useVoucherRequests';
import { isValid, VoucherSource, VoucherStatus } from './Voucher';

interface Link extends ReturnType<typeof useActiveVoucher> {
  code?: string;
  shouldTriggerReactivationWebView: boolean;
  subscription?: ReactivationSubscription | null;
}

/**
 * Follows the newest link that asks the customer back: its voucher is applied and the host's page opens with it, each
 * once. Where another voucher is applied already, the customer chooses first.
 */
export const useDeeplinkVoucher = ({
  code = '',
  shouldTriggerReactivationWebView,
  subscription,
  activeVoucher,
  isApplyingVoucher,
  applyVoucher,
}: Link) => {
  const { fetchVoucher } = useVoucherRequests();
  const [settledCode, setSettledCode] = useState('');
  const [isDiscountErrorVisible, setIsDiscountErrorVisible] = useState(false);

  const isWithoutVoucher = isSyntheticNoVoucherCode(code);
  const { voucher: deeplinkVoucher, isLoading: isLoadingDeeplinkVoucher } = useVoucherQuery({
    source: VoucherSource.DEEPLINK,
    code: isWithoutVoucher ? undefined : code,
    subscription,
    fetch: (linkCode, plan) => fetchVoucher(VoucherSource.DEEPLINK, linkCode, plan),
  });

  const isOpen = code !== settledCode;
  const isRival = isValid(deeplinkVoucher) && activeVoucher !== undefined && activeVoucher.code !== code;
  const incomingDeeplinkVoucher = isOpen && isRival ? deeplinkVoucher : undefined;

  const follow = () => {
    setSettledCode(code);
    const isNew = handleOnce(code);
    if (isWithoutVoucher) {
      if (isNew && shouldTriggerReactivationWebView) showReactivationWebView();
    } else if (isValid(deeplinkVoucher)) {
      void applyVoucher(deeplinkVoucher);
      if (isNew) showReactivationWebView(deeplinkVoucher);
    } else if (isNew) {
      setIsDiscountErrorVisible(true);
    }
  };

  const isKnown = deeplinkVoucher !== undefined && deeplinkVoucher.status !== VoucherStatus.PENDING;
  const canFollow = isWithoutVoucher || (isKnown && !isRival && !isApplyingVoucher && !isDiscountErrorVisible);
  const codeToFollow = isOpen && canFollow ? code : '';
  const followByItself = useEffectEvent(follow);
  useEffect(() => {
    if (codeToFollow) followByItself();
  }, [codeToFollow]);

  return {
    deeplinkVoucher,
    isLoadingDeeplinkVoucher,
    incomingDeeplinkVoucher,
    takeIncomingDeeplinkVoucher: () => {
      if (incomingDeeplinkVoucher) follow();
    },
    clearIncomingDeeplinkVoucher: () => {
      // The sheet tells also after the choice that it has closed, when the next link may be there.
      if (!incomingDeeplinkVoucher) return;
      setSettledCode(code);
      handleOnce(code);
    },
    isDiscountErrorVisible,
    hideDiscountError: () => setIsDiscountErrorVisible(false),
  };
};
