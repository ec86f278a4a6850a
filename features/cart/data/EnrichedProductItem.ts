import type { CartProductFragment } from '@graphql';
import type { selectPrice } from '@shop/selection/productInBox';
import type { SelectedProduct } from '@shop/selection/selectionState';

/**
 * A product of the week with what the box holds of it: one row of the cart. It leaves out what no row shows, such as a
 * meal's number in the order system, which is another one in every size of box: a row that stays the same doesn't redraw.
 */
export interface EnrichedProductItem {
  /** The menu's product that leads to this one: a meal's own id while a variation of it is chosen. */
  mainItemId: string;
  product: Pick<CartProductFragment, 'id' | 'isAddon' | 'product'> & Partial<CartProductFragment>;
  /** Nothing for a product that is not in the box. */
  selection?: Pick<SelectedProduct, 'quantity' | 'pairedWith' | 'subscription'>;
  price: ReturnType<typeof selectPrice>;
  /** The meals in the cart that it comes along with, by name. */
  pairedNames: string[];
}
