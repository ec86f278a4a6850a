import { createContext, use } from 'react';
import type { EnrichedProductItem } from './EnrichedProductItem';
import type { CartWeek } from './findCartWeek';

interface CartProducts {
  /** What is in the box. */
  enrichedProductItems: EnrichedProductItem[];
  /** What the customer may want besides, in the box or not. */
  upsellProducts: EnrichedProductItem[];
}

/** Empty while the cart loads and after that has failed: its header is there already. */
export const CartWeekContext = createContext<Partial<CartWeek>>({});

/** Apart from the week, since it changes with every press on a stepper. */
export const CartProductsContext = createContext<CartProducts>({ enrichedProductItems: [], upsellProducts: [] });

/** Whose cart it is, and what is known of its delivery. */
export const useDataContext = () => use(CartWeekContext);

export const useCartProducts = () => use(CartProductsContext);
