import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import { SOURCE } from '@shop/analytics/analyticsValues';
import { useKeepWeekOpen } from '@shop/deliveries/useKeepWeekOpen';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { useStoreNavigation } from '@shop/navigation/useStoreNavigation';
import { ProductListing } from '@shop/product-listing/ProductListing';
import { ProductListingError } from '@shop/product-listing/ProductListingError';
import { ProductListingLoading } from '@shop/product-listing/ProductListingLoading';
import { createHasBoxSelector } from '@shop/selection/selectors';
import { useCartSetup } from '@shop/selection/useCartSetup';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { isSelectedWeekSkipped, useStorefrontStore } from '@shop/storefront/useStorefrontStore';

interface Props {
  planId: string;
  /** The week of the delivery. */
  deliveryId: string;
  categorySlug: string;
}

/** The category's products. They can be added once the week's box is loaded, here or by a screen below. */
export const PromotionPageListings = ({ planId, deliveryId, categorySlug }: Props) => {
  const navigation = useStoreNavigation();
  const { parameters } = useAnalyticsContext().data;
  const hasBox = useMealSelection(createHasBoxSelector(deliveryId));
  const { isListed, isOpen } = useKeepWeekOpen(deliveryId);
  const isSkipped = useStorefrontStore(isSelectedWeekSkipped);
  const { cartState } = useCartSetup({ weekId: hasBox || !isOpen ? '' : deliveryId });

  // Of a week that the store doesn't list, the products can only be looked at.
  if (!hasBox && (isListed || isOpen)) {
    return cartState.state === 'error' ? (
      <ProductListingError onRetry={cartState.refetch} />
    ) : (
      <ProductListingLoading />
    );
  }
  return (
    <ProductListing
      listingParams={{ planId, selectedWeekId: deliveryId, selectedCategory: categorySlug }}
      isRunningWeek={hasBox && !isSkipped}
      handleAction={(action) => {
        // The card itself changes the box.
        if (action.type !== 'CARD_CLICKED') return;
        navigation.navigate(StoreStackRoutes.ProductDetails, {
          planId,
          deliveryId,
          productId: action.productId,
          source: SOURCE.LIST,
          position: action.position,
          widgetSource: parameters?.widget_selected_from as string | undefined,
        });
      }}
    />
  );
};
