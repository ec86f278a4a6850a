import { useT9n } from '@libs/i18n/useT9n';
import { useEffect, useEffectEvent } from 'react';
import { useDiscardModalStore } from '../selection/useDiscardModalStore';
import { useMealSelection } from '../selection/useMealSelection';
import { useMealSelectionInfo } from '../selection/useMealSelectionInfo';
import { QuestionDialog } from './QuestionDialog';
import { useTracking } from './useTracking';

const TEXTS = 'store.autosave.below-minimum-modal';

/** Puts back the last selection that was big enough for a box. It is saved already. */
const restoreSelection = () => {
  const { lastAboveMinimumSelection } = useDiscardModalStore.getState();
  if (!lastAboveMinimumSelection) return;
  const { setErrors, overrideSelection } = useMealSelection.getState();
  setErrors([]);
  overrideSelection(lastAboveMinimumSelection);
};

const useDiscardViewInfo = () => {
  const { translateRaw } = useT9n('store');
  const hide = useDiscardModalStore((state) => state.hide);
  const { mealsNeededToReachMinimum = 0, minRequiredMealKitItemsSize } = useMealSelectionInfo() ?? {};
  const { trackShoppingActionsHeaderCancel, trackShoppingActionsHeaderDiscard } = useTracking();
  const confirm = mealsNeededToReachMinimum > 1 ? 'confirm-plural' : 'confirm-singular';

  return {
    title: translateRaw(`${TEXTS}-header`),
    message: translateRaw(`${TEXTS}-body-plural`, { amountOfMeals: minRequiredMealKitItemsSize ?? 0 }),
    primaryButton: translateRaw(`${TEXTS}-${confirm}`, { amountOfMeals: mealsNeededToReachMinimum }),
    secondaryButton: translateRaw(`${TEXTS}-dismiss`),
    onDismiss: () => {
      trackShoppingActionsHeaderCancel('keepEditing');
      hide();
    },
    onDialogDismiss: () => {
      trackShoppingActionsHeaderCancel('close');
      hide();
    },
    onDiscard: () => {
      trackShoppingActionsHeaderDiscard();
      restoreSelection();
      hide();
    },
  };
};

/** Comes up when a customer would leave a box that is too small: more meals, or back to the last good selection. */
export const DiscardModal = () => useDiscardModalStore(({ isBelowMinimum }) => isBelowMinimum) && <DiscardDialog />;

const DiscardDialog = () => {
  const info = useDiscardViewInfo();
  const { trackShoppingActionsHeaderCancel } = useTracking();
  const trackDisplay = useEffectEvent(() => trackShoppingActionsHeaderCancel('display'));
  useEffect(() => trackDisplay(), []);

  return (
    <QuestionDialog
      testID="discard-dialog"
      title={info.title}
      description={info.message}
      acceptButton={info.primaryButton}
      declineButton={info.secondaryButton}
      onAccept={info.onDismiss}
      onDecline={info.onDiscard}
      onDismiss={info.onDialogDismiss}
    />
  );
};
