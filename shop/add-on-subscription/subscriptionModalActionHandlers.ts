import { ProductSubscriptionStatus } from '@graphql';
import {
  AddonSubscriptionModalAction,
  type AddonSubscriptionModalStore,
  AddonSubscriptionModalType,
} from './useAddonSubscriptionModal';

interface Options {
  subscriptionStatus?: ProductSubscriptionStatus | null;
  /** How many are in this week's box. */
  selectedQuantity: number;
  addonSubscriptionModal: Pick<AddonSubscriptionModalStore, 'show'>;
  productId: string;
}

/**
 * Called before an add-on's plus or minus changes the box. For a subscribed add-on they open the drawer, which asks whether
 * the change is for this box or for all; otherwise they run the caller's own action.
 */
export const subscriptionModalActionHandlers = ({
  subscriptionStatus,
  selectedQuantity,
  addonSubscriptionModal,
  productId,
}: Options) => {
  const { SUBSCRIBE_OR_CHANGE_QUANTITY, PAUSE } = AddonSubscriptionModalType;

  const intercept = (action: AddonSubscriptionModalAction, type: AddonSubscriptionModalType, proceed: () => void) => {
    if (subscriptionStatus === ProductSubscriptionStatus.Subscribed) {
      addonSubscriptionModal.show({ productId, type, action });
    } else proceed();
  };

  return {
    interceptIncreaseIfNeeded: (proceed: () => void) =>
      intercept(AddonSubscriptionModalAction.INCREASE, SUBSCRIBE_OR_CHANGE_QUANTITY, proceed),
    interceptDecreaseIfNeeded: (proceed: () => void) =>
      intercept(
        AddonSubscriptionModalAction.DECREASE,
        selectedQuantity === 1 ? PAUSE : SUBSCRIBE_OR_CHANGE_QUANTITY,
        proceed,
      ),
  };
};
