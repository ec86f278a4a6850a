import { useApolloClient } from '@apollo/client/react';
import { useIsActing } from '@app/acting-instance/useIsActing';
import { StoreModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { watchCustomer } from '@bridge/repositories/customerChange';
import { PlanDataAccess } from '@bridge/repositories/plan';
import { useEffect, useEffectEvent } from 'react';
import { fail, send, settle } from './changes';
import { createMutationHandlers } from './createMutationHandlers';
import { fetchStoredCart } from './fetchStoredCart';
import { resolveDoubts } from './resolveDoubts';
import { transformSelectionForSave } from './saveInput';
import { useDiscardModalStore } from './useDiscardModalStore';
import { useMealSelection } from './useMealSelection';
import { useMealSelectionToasts } from './useMealSelectionToasts';
import { useMealSelectionTracking } from './useMealSelectionTracking';
import { useUpdateCartMutation } from './useUpdateCartMutation';

const { getState, setState, subscribe } = useMealSelection;

/** Read when an answer comes. Outside the hook: React Compiler takes no getters. */
const storedSelection = {
  get current() {
    return getState().changes.stored?.selection;
  },
};

/** Sends every change of the box at once, and brings in what the gateway makes of it. */
export const useMealSelectionListener = ({ deliveryId }: { deliveryId: string }): void => {
  const isActing = useIsActing('selection-save');
  const client = useApolloClient();
  const { data: currentPlanId = '' } = PlanDataAccess.queries.usePlanId();
  const isSeamlessDowngradeEnabled = useFeatureIsEnabled(StoreModuleFeatureFlagKeys.QLMB_SEAMLESS_BOX_DOWNGRADE);
  const { hideToast, ...toasts } = useMealSelectionToasts();
  const { trackFoodItemSave } = useMealSelectionTracking();
  const [updateCart] = useUpdateCartMutation();

  const save = useEffectEvent(() => {
    const { changes, selection, owner, setSeamlessDowngraded, overrideStateFields } = getState();
    if (!selection || changes.newest === changes.sent) return;
    const change = changes.newest;
    // The box knows whose it is: the screen may have gone on to another week.
    const { weekId = deliveryId, planId = currentPlanId } = owner;
    const hasCustomerGone = watchCustomer();
    /** False as soon as the box is another one, or a newer change has been answered. */
    const isLatest = () => getState().changes.standing?.change === change;
    setState(send);
    hideToast();

    const handlers = createMutationHandlers({
      ...toasts,
      trackFoodItemSave,
      deliveryId: weekId,
      selection,
      isSeamlessDowngradeEnabled,
      lastSuccessfulSelectionRef: storedSelection,
      onError: (errors) => setState((state) => settle(state, change, errors)),
      // Which selection to go back to, and whether to, is decided by what became of all changes.
      onSelectionUpdate: (cart, isRollback) =>
        isRollback ? setState((state) => fail(state, change)) : overrideStateFields(cart, change),
      setLastAboveMinimumSelection: (last) =>
        isLatest() && useDiscardModalStore.getState().setLastAboveMinimumSelection(last),
      setSeamlessDowngraded: (isDowngraded) => isLatest() && setSeamlessDowngraded(isDowngraded),
      getCartForSelectedWeek: (options) => fetchStoredCart(client, options),
    });
    const unlessGone =
      <Args extends unknown[]>(handle: (...args: Args) => unknown) =>
      (...args: Args) => {
        if (hasCustomerGone()) return;
        void handle(...args);
        void resolveDoubts(client, { selectedWeek: weekId, isSeamlessDowngradeEnabled });
      };

    updateCart({
      variables: {
        planId,
        deliveryId: weekId,
        selectionInput: transformSelectionForSave(selection),
        isSeamlessDowngradeEnabled,
      },
      onCompleted: unlessGone(handlers.onCompleted),
      onError: unlessGone(handlers.onError),
    }).catch(() => undefined); // Handled above.
  });

  useEffect(() => {
    if (!isActing) return;
    save(); // What was changed while nobody saved.
    return subscribe(save);
  }, [isActing]);
};
