import type { ProductSelectionPrice } from '../selection/getProductSelectionPrice';
import type { CardSelection } from './selection/useCardSelection';
import type { ProductLabel } from './useProductLabel';

/** What a card of either size draws of a product that can be put into the box. */
export interface EditCardProps extends CardSelection {
  label: ProductLabel | undefined;
  /** Sold out, and not in the box. */
  showImageDimmed: boolean;
  price: ProductSelectionPrice;
  isSubscribable: boolean;
  /** That of its line in the box; empty without one. */
  productSku: string;
  openProductDetails: () => void;
  numberOfServings: number;
  isReadyToEat: boolean;
}
