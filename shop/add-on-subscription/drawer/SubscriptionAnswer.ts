import type { AddonSubscriptionEventType } from '../addonSubscriptionEvents';
import type { AddonData, QuantityPrice } from './priceForQuantity';

/** What each question of the drawer knows, and how it ends. */
export interface SubscriptionAnswer {
  addonData: AddonData;
  deliveryDate?: string | null;
  /** How many the customer asks for. It leaves the drawer only with a button. */
  quantity: number;
  setQuantity: (quantity: number) => void;
  price: QuantityPrice;
  track: (event: AddonSubscriptionEventType) => void;
  hide: () => void;
}
