import type { ProductDetailsFragment, ShoppableProductDetailsFragment } from '@graphql';

/** A product whose details are shown. Of one that only a card has brought so far, the lists are still missing. */
export interface ShownProduct extends Omit<ShoppableProductDetailsFragment, 'product'> {
  product: Omit<ProductDetailsFragment, 'isNew'>;
}
