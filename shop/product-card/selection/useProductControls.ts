import type { DisabledReason } from '@graphql';
import { useShallow } from 'zustand/react/shallow';
import { subscriptionModalActionHandlers } from '../../add-on-subscription/subscriptionModalActionHandlers';
import { useAddonSubscriptionModal } from '../../add-on-subscription/useAddonSubscriptionModal';
import { selectOfferedId, selectPermission, selectQuantity, selectSubscription } from '../../selection/productInBox';
import { useIsBoxBusy } from '../../selection/useIsBoxBusy';
import { useMealSelection } from '../../selection/useMealSelection';
import { type ProductDetails, useFoodSelectionTracking } from '../useFoodSelectionTracking';

export interface Control {
  isDisabled: boolean;
  /** Why the gateway doesn't allow it. */
  reason?: DisabledReason | null;
  onPress: () => void;
}

interface Options {
  productId: string;
  /** The product with its variations, for a card that stands for all of them. */
  productIds?: readonly string[];
  /** For the analytics events. Without it, none are sent. */
  productDetails?: ProductDetails;
  /** Turn it off on screens without an `AddonSubscriptionModal`: there, only this week's box changes. */
  asksAboutSubscription?: boolean;
  /** Runs right before the box changes, but not when the subscription drawer opens instead. */
  onChange?: () => void;
}

interface Addition {
  isAlcoholic?: boolean;
  /** The add-ons that are added with it. */
  pairedIds?: readonly string[];
}

/**
 * The add button, plus and minus of a product, for every screen that has them. Call it in the component that draws the
 * buttons, as that redraws with every save.
 */
export const useProductControls = ({
  productId,
  productIds = [productId],
  productDetails,
  asksAboutSubscription = true,
  onChange,
}: Options) => {
  const isBusy = useIsBoxBusy();
  const { trackFoodSelection, trackFoodQuantityChange } = useFoodSelectionTracking();
  const mayIncrease = usePermission(productIds, 'IncreaseQuantity');
  const mayDecrease = usePermission(productIds, 'DecreaseQuantity');

  const add = ({ isAlcoholic, pairedIds = [] }: Addition) => {
    onChange?.();
    void useMealSelection.getState().onAddProduct(productId, isAlcoholic, [...pairedIds]);
    if (productDetails) trackFoodSelection({ productDetails });
  };

  const step = (changeType: 'Add' | 'Remove') => () => {
    const box = useMealSelection.getState();
    const proceed = () => {
      onChange?.();
      void (changeType === 'Add' ? box.onIncreaseProduct : box.onDecreaseProduct)(productId);
      if (productDetails) trackFoodQuantityChange({ productDetails, changeType });
    };
    if (!asksAboutSubscription) return proceed();
    const { interceptIncreaseIfNeeded, interceptDecreaseIfNeeded } = subscriptionModalActionHandlers({
      subscriptionStatus: selectSubscription(box, productId).status,
      selectedQuantity: selectQuantity(box, productId),
      addonSubscriptionModal: useAddonSubscriptionModal.getState(),
      productId,
    });
    (changeType === 'Add' ? interceptIncreaseIfNeeded : interceptDecreaseIfNeeded)(proceed);
  };

  const createControl = ({ isAllowed, reason }: typeof mayIncrease, onPress: () => void): Control => ({
    isDisabled: isBusy || !isAllowed,
    reason,
    onPress,
  });
  return {
    add,
    increase: createControl(mayIncrease, step('Add')),
    decrease: createControl(mayDecrease, step('Remove')),
  };
};

const usePermission = (productIds: readonly string[], action: 'IncreaseQuantity' | 'DecreaseQuantity') =>
  useMealSelection(useShallow((state) => selectPermission(state, selectOfferedId(state, productIds), action)));
