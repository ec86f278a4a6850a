import { onSignOut } from '@app/sign-out/onSignOut';
import { onPlanChange } from '@bridge/repositories/planChange';
import { create } from 'zustand';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { onAddProduct } from './actions/onAddProduct';
import { onAttachPairing, onDetachPairing, onSwapCourse } from './actions/pairingActions';
import {
  onDecreaseProduct,
  onDeselectAllMeals,
  onIncreaseProduct,
  onRemoveProduct,
  onSetProductQuantity,
} from './actions/quantityActions';
import { onCancelSubscription, onPauseSubscription, onSubscribe } from './actions/subscriptionActions';
import { closeBox, getOwner, openBox } from './boxes';
import { createGlobalMutations } from './createGlobalMutations';
import { initialState, type SaveError, type SelectionState, type UpdateSelection } from './selectionState';
import { useDiscardModalStore } from './useDiscardModalStore';
import { withInterceptions } from './withInterceptions';

const createProductActions = (update: UpdateSelection, getState: () => SelectionState) => ({
  onIncreaseProduct: onIncreaseProduct(update),
  onSetProductQuantity: onSetProductQuantity(update),
  onAttachPairing: onAttachPairing(update),
  onDetachPairing: onDetachPairing(update),
  onDeselectAllMeals: onDeselectAllMeals(update),
  // These ask the customer first where consent is needed.
  onAddProduct: withInterceptions(onAddProduct(update), 'onAddProduct', getState),
  onSubscribe: withInterceptions(onSubscribe(update), 'onSubscribe', getState),
  onDecreaseProduct: withInterceptions(onDecreaseProduct(update), 'onDecreaseProduct', getState),
  onRemoveProduct: withInterceptions(onRemoveProduct(update), 'onRemoveProduct', getState),
  onSwapCourse: withInterceptions(onSwapCourse(update), 'onSwapCourse', getState),
  onPauseSubscription: withInterceptions(onPauseSubscription(update), 'onPauseSubscription', getState),
  onCancelSubscription: withInterceptions(onCancelSubscription(update), 'onCancelSubscription', getState),
});

interface Setters {
  setIsSaving: (isSaving: boolean) => void;
  setErrors: (errors: SaveError[]) => void;
  setSeamlessDowngraded: (seamlessDowngraded: boolean) => void;
}

export type MealSelection = SelectionState &
  Setters &
  ReturnType<typeof createGlobalMutations> &
  ReturnType<typeof createProductActions>;

/**
 * What is in the week's box, as the customer sees it: one for all mounted roots. The product actions change it at once;
 * the automatic save tells the gateway and brings back what the gateway makes of it.
 */
export const useMealSelection = create<MealSelection>((set, get) => ({
  ...initialState,
  setIsSaving: (isSaving) => set({ isSaving }),
  setErrors: (errors) => set({ errors }),
  setSeamlessDowngraded: (seamlessDowngraded) => set({ seamlessDowngraded }),
  ...createGlobalMutations(set),
  ...createProductActions(set, get),
}));

onSignOut(() => useMealSelection.setState(initialState));

// The box of another plan is another one. What is being saved still belongs to the first.
onPlanChange(() => useMealSelection.getState().resetSelection());

// The box follows the week that the store opens, or a product would get into the wrong one. It may have come before.
useStorefrontStore.subscribe(({ selectedWeekId }, previous) => {
  if (selectedWeekId === previous.selectedWeekId) return;
  useMealSelection.setState((state) => {
    if (state.owner.weekId === selectedWeekId) return state;
    return selectedWeekId ? openBox(state, getOwner(selectedWeekId)) : closeBox(state);
  });
});

// "Discard" puts back what the gateway has, and that may change while the question is open: an earlier save was answered.
useMealSelection.subscribe(({ changes: { stored } }, previous) => {
  const { lastAboveMinimumSelection, setLastAboveMinimumSelection } = useDiscardModalStore.getState();
  if (lastAboveMinimumSelection && stored !== previous.changes.stored) setLastAboveMinimumSelection(stored?.selection);
});
