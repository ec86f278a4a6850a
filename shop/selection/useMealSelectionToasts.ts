import { useToast } from '@app/toast/toastStore';
import { useT9n } from '@libs/i18n/useT9n';

/** Tell whether the last change was saved. */
export const useMealSelectionToasts = () => {
  const { showToast, hideToast } = useToast();
  const { translateRaw } = useT9n('store');

  return {
    showSuccessToast: () =>
      showToast({
        id: 'meal-selection-success',
        variant: 'success',
        title: translateRaw('store.autosave.toast-default-primary'),
      }),
    showErrorToast: () =>
      showToast({
        id: 'meal-selection-error',
        variant: 'error',
        title: translateRaw('store.autosave.toast-error-primary'),
        description: translateRaw('store.autosave.toast-error-secondary'),
      }),
    hideToast,
  };
};
