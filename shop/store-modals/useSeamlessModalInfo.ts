import { useT9n } from '@libs/i18n/useT9n';
import { useMealSelectionInterception } from '../selection/interceptions';
import { configSelector, totalMealKitItemsSelector } from '../selection/selectors';
import { useMealSelection } from '../selection/useMealSelection';

const TEXTS = 'store.seamless-downgrade-modal';

/** The question whether a smaller box is meant, while it waits for an answer. */
export const useSeamlessModalInfo = () => {
  const { translateRaw } = useT9n('store');
  const { showSeamless, resolve, reject } = useMealSelectionInterception(({ seamless }) => seamless);
  const planMeals = useMealSelection((state) => configSelector(state)?.mealsSize ?? 0);
  const selectedMeals = useMealSelection(totalMealKitItemsSelector);
  if (!showSeamless) return undefined;

  const missing = planMeals - selectedMeals > 1 ? 'many' : 'one';
  const kept = selectedMeals > 1 ? 'many' : 'one';
  return {
    isVisible: true,
    title: translateRaw(`${TEXTS}.title`),
    subtitle: translateRaw(`${TEXTS}.subtitle[${missing}]`),
    acceptButton: translateRaw(`${TEXTS}.button-accept[${kept}]`, { nrMealsSelected: selectedMeals }),
    declineButton: translateRaw(`${TEXTS}.button-decline`),
    onContinue: () => {
      // Whoever agreed is not asked again before a save makes the box smaller once more.
      useMealSelection.getState().setSeamlessDowngraded(false);
      resolve();
    },
    onCancel: reject,
  };
};
