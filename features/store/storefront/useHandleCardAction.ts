import { SOURCE } from '@shop/analytics/analyticsValues';
import { DEFAULT_STORE_CATEGORY } from '@shop/navigation/storeLinks';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { useStoreNavigation } from '@shop/navigation/useStoreNavigation';
import type { CardAction } from '@shop/product-card/ProductCardData';
import { createHandleAction } from '@shop/product-listing/createHandleAction';
import { getCategoryPosition } from '@shop/product-listing/getCategoryPosition';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';

interface Options {
  planId: string;
  widgetSource?: string;
}

/** What the cards' actions do. Category and filters are read when a card is tapped, so that no card redraws with them. */
export const useHandleCardAction = ({ planId, widgetSource }: Options) => {
  const navigation = useStoreNavigation();

  const navigateToProductDetails = (productId: string, position?: number) => {
    const { selectedWeekId, selectedCategory, selectedSubcategory, selectedFilterIds, availableCategories } =
      useStorefrontStore.getState();
    navigation.navigate(StoreStackRoutes.ProductDetails, {
      productId,
      planId,
      deliveryId: selectedWeekId,
      position,
      source: SOURCE.LIST,
      widgetSource,
      category: selectedCategory?.id ?? DEFAULT_STORE_CATEGORY,
      subcategory: selectedSubcategory?.id,
      filters: selectedFilterIds.map(({ optionId }) => optionId),
      categoryPosition: getCategoryPosition(selectedCategory, availableCategories),
    });
  };
  return (action: CardAction) =>
    createHandleAction({ ...useMealSelection.getState(), navigateToProductDetails })(action);
};
