import { useToast } from '@app/toast/toastStore';
import { useT9n } from '@libs/i18n/useT9n';
import { askForMeals } from './askForMeals';
import { useMealSelection } from './useMealSelection';
import { missingMealsSelector } from './useMealSelectionInfo';

/** Tell whether the last change was saved. */
export const useMealSelectionToasts = () => {
  const { showToast, hideToast } = useToast();
  const { translateRaw } = useT9n('store');

  /** Who doesn't see the button that asks for more meals would take the box for complete. */
  const sayWhatIsMissing = () => {
    const missing = missingMealsSelector(useMealSelection.getState());
    if (missing === 0) return undefined;
    const { key, params } = askForMeals(missing);
    return translateRaw(key, params);
  };

  return {
    showSuccessToast: () =>
      showToast({
        id: 'meal-selection-success',
        variant: 'success',
        title: translateRaw('store.autosave.toast-default-primary'),
        accessibilityLabel: sayWhatIsMissing(),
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
