import type { ShoppableProductCardFragment } from '@graphql';
import { DEFAULT_STORE_CATEGORY } from '@shop/navigation/storeLinks';
import { useListingWithBox } from '@shop/product-listing/useListingWithBox';
import type { ListingParams } from '@shop/product-listing/useProductListing';
import type { ScreenWidget } from '@shop/screen-configuration/getScreenConfiguration';
import { useScreenConfiguration } from '@shop/screen-configuration/useScreenConfiguration';
import type { CartState } from '@shop/selection/useCartSetup';
import { useMemo } from 'react';
import { placeInterjectingWidgets } from './placeInterjectingWidgets';
import { BENEFITS_CAROUSEL, type StorefrontItem } from './StorefrontListItem';

export type StorefrontListing =
  | { status: 'loading' }
  | { status: 'error'; retry: () => void }
  | {
      status: 'success';
      items: StorefrontItem[];
      /** Without the widgets. */
      productCount: number;
      preselectedItemsCount: number;
    };

const noWidgets: ScreenWidget[] = [];

/** The products of the open category, with the server's widgets among those that are not in the box. */
export const useStorefrontProductListing = (params: ListingParams, cartState: CartState): StorefrontListing => {
  const listing = useListingWithBox(params, cartState);
  const configuration = useScreenConfiguration({
    screenName: `store_${params.selectedCategory}`,
    week: params.selectedWeekId,
    retryCount: 1,
    fallbackConfig: noWidgets,
  });
  // The products don't wait for the widgets.
  const placed = configuration.status === 'success' ? configuration.data : noWidgets;
  const hasBenefits = params.selectedCategory === DEFAULT_STORE_CATEGORY;
  const { items: products, preselectedItemsCount } = listing.status === 'success' ? listing : noList;

  // A list of a thousand cards follows it.
  const items = useMemo(
    () =>
      placeInterjectingWidgets(products, preselectedItemsCount, hasBenefits ? [BENEFITS_CAROUSEL, ...placed] : placed),
    [products, preselectedItemsCount, hasBenefits, placed],
  );
  return listing.status === 'success' ? { ...listing, items, productCount: products.length } : listing;
};

const noList = { items: [] as ShoppableProductCardFragment[], preselectedItemsCount: 0 };
