import {
  type GetCartForSelectedWeekQuery,
  type GetCartForSelectedWeekQueryVariables,
  UpdateCartErrorType,
  type UpdateCartMutation,
} from '@graphql';
import { transformSelectionForCart } from './saveInput';
import { selectCartFragmentFromCartForSelectedWeek, selectMenuProducts } from './selectCart';
import type { SaveError, Selection } from './selectionState';
import type { MenuProduct } from './useMealSelectionTracking';

/** What a customer and the company notice of a save. */
export interface Reactions {
  hideToast: () => void;
  showSuccessToast: () => void;
  /** Gives back what says otherwise. */
  showErrorToast: (errors?: SaveError[]) => () => void;
  announceMissingMeals: () => void;
  trackFoodItemSave: (cart: Selection, menuProducts?: MenuProduct[]) => void;
}

interface Options extends Omit<Reactions, 'hideToast'> {
  /** The week of the box. */
  deliveryId: string;
  /** What was saved. */
  selection: Selection;
  isSeamlessDowngradeEnabled: boolean;
  /** The customer still sees the box. */
  isShown: () => boolean;
  lastSuccessfulSelectionRef: { readonly current?: Selection };
  onError: (errors: SaveError[]) => void;
  /** Takes the gateway's cart, or goes back to an earlier selection. */
  onSelectionUpdate: (selection: Selection, isRollback: boolean) => void;
  setLastAboveMinimumSelection: (selection?: Selection) => void;
  setSeamlessDowngraded: (isDowngraded: boolean) => void;
  getCartForSelectedWeek: (options: {
    variables: GetCartForSelectedWeekQueryVariables;
  }) => Promise<{ data?: GetCartForSelectedWeekQuery }>;
}

/** What follows the answer to one save. */
export const createMutationHandlers = (options: Options) => {
  const { lastSuccessfulSelectionRef, onSelectionUpdate, showErrorToast } = options;

  const rollBack = (errors?: SaveError[]) => {
    const takeBackError = showErrorToast(errors);
    if (lastSuccessfulSelectionRef.current) onSelectionUpdate(lastSuccessfulSelectionRef.current, true);
    return takeBackError;
  };

  /** A save is answered with errors only; what it means for prices and limits stands in the week's cart. */
  const fetchCart = async (isBelowMinimum: boolean) => {
    const { deliveryId, selection, isSeamlessDowngradeEnabled } = options;
    try {
      const { data } = await options.getCartForSelectedWeek({
        variables: {
          selectedWeek: deliveryId,
          isSeamlessDowngradeEnabled,
          // The gateway doesn't keep a selection that is too small, so it is told which one is meant.
          ...(isBelowMinimum && { selection: transformSelectionForCart(selection) }),
        },
      });
      const cart = selectCartFragmentFromCartForSelectedWeek(data);
      if (!cart) return;
      options.trackFoodItemSave(cart, selectMenuProducts(data));
      onSelectionUpdate(cart, false);
    } catch (error) {
      console.warn('Failed to fetch updated cart after mutation:', error);
    }
  };

  return {
    onCompleted: async (data?: UpdateCartMutation) => {
      const { errors, seamlessDowngraded } = data?.updateCart ?? {};
      // An answer without a verdict is none.
      if (!errors) return rollBack();
      // Too small a selection may stay, as the customer is asked about it on leaving. Whoever has left was not asked.
      const isBelowMinimum = options.isShown() && errors.some(({ type }) => type === UpdateCartErrorType.BelowMinimum);
      options.onError(errors);
      if (errors.length > 0 && !isBelowMinimum) return rollBack(errors);

      if (isBelowMinimum) options.setLastAboveMinimumSelection(lastSuccessfulSelectionRef.current);
      options.setSeamlessDowngraded(Boolean(seamlessDowngraded));
      if (isBelowMinimum) options.announceMissingMeals();
      else options.showSuccessToast();
      await fetchCart(isBelowMinimum);
    },
    onError: () => rollBack(),
  };
};
