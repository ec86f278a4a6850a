import type { ShoppableProductCardFragment } from '@graphql';
import { useMemo } from 'react';
import { selectSelectionsFromCartFragmentForSelectedWeek } from '../selection/storedCart';
import type { CartState } from '../selection/useCartSetup';
import { splitProducts } from './splitProducts';
import { type ListingParams, useProductListing } from './useProductListing';

type ListingWithBox =
  | { status: 'loading' }
  | { status: 'error'; retry: () => void }
  | {
      status: 'success';
      items: ShoppableProductCardFragment[];
      /** How many of them, from the first one on, are in the box. */
      preselectedItemsCount: number;
    };

const noProducts: ShoppableProductCardFragment[] = [];

/**
 * The products of a listing: those that the saved box holds, then the others. They keep their places while the customer
 * changes the box. Without a cart state there is no box to look at.
 */
export const useListingWithBox = (params: ListingParams, cartState?: CartState): ListingWithBox => {
  const listing = useProductListing(params);
  const products = listing.status === 'success' ? listing.data : noProducts;
  const cart = cartState?.state === 'success' ? cartState.data.cart : undefined;

  // A list of a thousand cards follows it.
  const ordered = useMemo(() => {
    const selectionIds = selectSelectionsFromCartFragmentForSelectedWeek(cart).map(({ id }) => id);
    const { selected, unselected } = splitProducts(products, selectionIds);
    return { items: [...selected, ...unselected], preselectedItemsCount: selected.length };
  }, [products, cart]);

  if (cartState?.state === 'loading' || listing.status === 'loading') return { status: 'loading' };
  if (cartState?.state === 'error' || listing.status === 'error') {
    // A lost connection fails both.
    const retry = () => {
      if (cartState?.state === 'error') cartState.refetch();
      if (listing.status === 'error') listing.retry();
    };
    return { status: 'error', retry };
  }
  return { status: 'success', ...ordered };
};
