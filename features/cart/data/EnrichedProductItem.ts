import type { CartProductFragment } from '@graphql';
import type { selectPrice } from '@shop/selection/productInBox';
import type { SelectedProduct } from '@shop/selection/selectionState';

/**
 * One row of the cart: a product of the week with its price and quantity in the box. It holds only what is shown, so
 * that it draws again only when it looks different. A meal's SKU, for example, changes with the size of the box.
 */
export interface EnrichedProductItem {
  /** The id that the details are opened with. For a variation it is that of the meal. */
  mainItemId: string;
  product: Pick<CartProductFragment, 'id' | 'isAddon' | 'product'> & Partial<CartProductFragment>;
  /** Missing for a product that is not in the box. */
  selection?: Pick<SelectedProduct, 'quantity' | 'pairedWith' | 'subscription'>;
  price: ReturnType<typeof selectPrice>;
  /** For an add-on that was chosen together with meals: their names. */
  pairedNames: string[];
}
