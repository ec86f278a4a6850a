import { createContext, use } from 'react';
import type { EnrichedProductItem } from './EnrichedProductItem';
import type { CartWeek } from './findCartWeek';

interface CartProducts {
  /** The products in the box. */
  enrichedProductItems: EnrichedProductItem[];
  /** Add-ons to suggest. Some may be in the box already. */
  upsellProducts: EnrichedProductItem[];
}

/** Empty around the cart's error view, whose header reads it, too. */
export const CartWeekContext = createContext<Partial<CartWeek>>({});

/** A context of its own, since it changes with every press on a stepper, and the week doesn't. */
export const CartProductsContext = createContext<CartProducts>({ enrichedProductItems: [], upsellProducts: [] });

/** The customer, the plan and the delivery of this cart. */
export const useDataContext = () => use(CartWeekContext);

export const useCartProducts = () => use(CartProductsContext);
