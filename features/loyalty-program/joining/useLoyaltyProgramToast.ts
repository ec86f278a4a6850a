import { useToast } from '@app/toast/toastStore';
import { useT9n } from '@libs/i18n/useT9n';

const DURATION = 2000;

export const useLoyaltyProgramToast = () => {
  const { translateRaw } = useT9n('loyaltyProgram');
  const { showToast, hideToast } = useToast();
  return {
    showEnrollmentErrorToast: () =>
      showToast({
        id: 'loyalty-opt-in-error',
        variant: 'error',
        title: translateRaw('loyaltyProgram.error.opt-in.message'),
        duration: DURATION,
      }),
    hideToast,
  };
};
