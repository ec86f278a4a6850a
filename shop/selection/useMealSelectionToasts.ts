import { type ToastMessage, useToast, useToastStore } from '@app/toast/toastStore';
import { UpdateCartErrorType } from '@graphql';
import { useT9n } from '@libs/i18n/useT9n';
import { AccessibilityInfo } from 'react-native';
import type { SaveError } from './selectionState';
import { useMealSelection } from './useMealSelection';
import { askForMeals, missingMealsSelector } from './useMealSelectionInfo';

/** Tell whether the last change was saved. */
export const useMealSelectionToasts = () => {
  const { showToast, hideToast } = useToast();
  const { translateRaw } = useT9n('store');

  const showSuccessToast = () =>
    showToast({
      id: 'meal-selection-success',
      variant: 'success',
      title: translateRaw('store.autosave.toast-default-primary'),
    });

  /**
   * Gives back a function that says "Order saved!" after all, for a change that the gateway turns out to have. A customer
   * who tried again would get the product twice.
   */
  const showErrorToast = (errors: SaveError[] = []) => {
    const isClosed = errors.some(({ type }) => type === UpdateCartErrorType.PostCutOff);
    const toast: ToastMessage = {
      id: 'meal-selection-error',
      variant: 'error',
      title: translateRaw('store.autosave.toast-error-primary'),
      // After the cut-off, another try would change the next week's box.
      description: isClosed ? undefined : translateRaw('store.autosave.toast-error-secondary'),
    };
    showToast(toast);
    let isCorrected = false;
    return () => {
      const { activeToast } = useToastStore.getState();
      // The error may have faded by now. A newer message stays.
      if (!isCorrected && (!activeToast || activeToast === toast)) showSuccessToast();
      isCorrected = true;
    };
  };

  /** For screen readers: on the screen, the store's button asks for the missing meals. */
  const announceMissingMeals = () => {
    const missing = missingMealsSelector(useMealSelection.getState());
    if (missing === 0) return;
    const { key, params } = askForMeals(missing);
    AccessibilityInfo.announceForAccessibility(translateRaw(key, params));
  };

  return { showSuccessToast, showErrorToast, announceMissingMeals, hideToast };
};
