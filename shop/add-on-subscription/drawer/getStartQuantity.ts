import { AddonSubscriptionModalAction, AddonSubscriptionModalType } from '../useAddonSubscriptionModal';

interface Opening {
  /** How many are in this week's box. */
  quantity?: number;
  type: AddonSubscriptionModalType;
  action?: AddonSubscriptionModalAction;
}

/** The quantity with which the drawer opens: the one that the pressed plus or minus would have led to. */
export const getStartQuantity = ({ quantity = 1, type, action }: Opening) => {
  const base = Math.max(quantity, 1);
  if (type === AddonSubscriptionModalType.PAUSE) return base;
  if (action === AddonSubscriptionModalAction.INCREASE) return base + 1;
  return action === AddonSubscriptionModalAction.DECREASE ? base - 1 : base;
};
