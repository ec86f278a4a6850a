import { useToast } from '@app/toast/toastStore';
import { renewPrices } from '@libs/network/data/renewPrices';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Tells the customer once what became of the voucher that came with a link; one that counts changes prices. */
export const useVoucherToast = (applied: boolean | undefined, message: string | undefined) => {
  const { showToast } = useToast();
  const announced = useRef('');

  const announce = useEffectEvent(() => {
    const result = `${applied} ${message}`;
    if (applied === undefined || announced.current === result) return;
    announced.current = result;
    if (applied) void renewPrices();
    if (!message) return;
    showToast({ id: 'voucher-applied', title: message, variant: applied ? 'success' : 'error' });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new result is told.
  useEffect(() => announce(), [applied, message]);
};
