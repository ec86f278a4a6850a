import type { ProductSelectionPrice } from '../selection/getProductSelectionPrice';
import type { QuickInfoItem } from './getShoppableProductQuickInfo';
import type { CardSelection } from './selection/useCardSelection';
import type { ProductLabel } from './useProductLabel';

/** What a card of either size draws of a product that can be put into the box. */
export interface EditCardProps extends CardSelection {
  label: ProductLabel | undefined;
  /** Sold out, and not in the box. */
  showImageDimmed: boolean;
  price: ProductSelectionPrice;
  isSubscribable: boolean;
  /** The SKU of its line in the box; empty while it isn't in the box. */
  productSku: string;
  openProductDetails: () => void;
  numberOfServings: number;
  isReadyToEat: boolean;
}

/** What a card of either size draws of a product in a week without a box. */
export interface SkippedCardProps
  extends Pick<
    EditCardProps,
    'data' | 'label' | 'showImageDimmed' | 'price' | 'numberOfServings' | 'isReadyToEat' | 'openProductDetails'
  > {
  quickInfoItems: readonly QuickInfoItem[];
}
