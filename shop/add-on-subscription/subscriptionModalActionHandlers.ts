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
 * Stand before the plus and minus of an add-on: for a subscribed one the customer is asked first whether the change is
 * for this box or for all. Otherwise the caller's own action goes ahead.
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
