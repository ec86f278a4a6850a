import { useToast, useToastStore } from '@app/toast/toastStore';
import { useT9n } from '@libs/i18n/useT9n';
import { useEffect, useEffectEvent } from 'react';

const TOAST_ID = 'link-unchecked';

/** Says that a link's code could not be checked, and no longer once it is asked for again or has been applied. */
export const useUncheckedLinkToast = (isUnchecked: boolean) => {
  const { translateRaw } = useT9n('reactivation');
  const { showToast, hideToast } = useToast();

  const tellFailure = useEffectEvent(() => {
    const title = translateRaw('homepage.promo_code_drawer.unchecked_code_message');
    showToast({ id: TOAST_ID, variant: 'error', title });
  });
  useEffect(() => {
    if (!isUnchecked) return;
    tellFailure();
    return () => {
      if (useToastStore.getState().activeToast?.id === TOAST_ID) hideToast();
    };
  }, [isUnchecked, hideToast]);
};
