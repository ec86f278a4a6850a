import type { ShoppableProductCardFragment } from '@graphql';
import { DEFAULT_STORE_CATEGORY } from '@shop/navigation/storeLinks';
import { useListingWithBox } from '@shop/product-listing/useListingWithBox';
import type { ListingParams } from '@shop/product-listing/useProductListing';
import type { ScreenWidget } from '@shop/screen-configuration/screenConfiguration';
import { useScreenConfiguration } from '@shop/screen-configuration/useScreenConfiguration';
import type { CartState } from '@shop/selection/useCartSetup';
import { useMemo } from 'react';
import { isInterjectingWidget, placeInterjectingWidgets } from './placeInterjectingWidgets';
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
const noProducts: ShoppableProductCardFragment[] = [];

/** What the server places among the products of a category: nothing, where it can't be asked. */
export const useCategoryWidgets = (category: string, week: string, { enabled = true } = {}) =>
  useScreenConfiguration({
    screenName: `store_${category}`,
    week,
    enabled,
    retryCount: 1,
    fallbackConfig: noWidgets,
  });

/** The products of the open category: those in the box, the benefits, then the others with the server's widgets. */
export const useStorefrontProductListing = (params: ListingParams, cartState: CartState): StorefrontListing => {
  const listing = useListingWithBox(params, cartState);
  const { selectedCategory = DEFAULT_STORE_CATEGORY, selectedWeekId } = params;
  const configuration = useCategoryWidgets(selectedCategory, selectedWeekId);

  const widgets = configuration.status === 'success' ? configuration.data : noWidgets;
  const hasBenefits = selectedCategory === DEFAULT_STORE_CATEGORY;
  const products = listing.status === 'success' ? listing.items : noProducts;
  const preselectedItemsCount = listing.status === 'success' ? listing.preselectedItemsCount : 0;

  // A list of a thousand cards follows it.
  const items = useMemo(
    (): StorefrontItem[] => [
      ...products.slice(0, preselectedItemsCount),
      ...(hasBenefits ? [BENEFITS_CAROUSEL] : []),
      ...placeInterjectingWidgets(products.slice(preselectedItemsCount), widgets.filter(isInterjectingWidget)),
    ],
    [products, preselectedItemsCount, hasBenefits, widgets],
  );
  if (listing.status !== 'success') return listing;
  // Widgets that came after the products would push them away under the customer's finger.
  if (configuration.status === 'pending') return { status: 'loading' };
  return { status: 'success', items, productCount: products.length, preselectedItemsCount };
};
