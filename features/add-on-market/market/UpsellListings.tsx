import { OptionalPart } from '@app/error-boundary/OptionalPart';
import { useFloatingButtonLayoutSyles } from '@shop/floating-store-button/useFloatingButtonLayoutSyles';
import { MARKET_CATEGORY } from '@shop/navigation/storeLinks';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { ProductListing } from '@shop/product-listing/ProductListing';
import { useCartSetup } from '@shop/selection/useCartSetup';
import { isSelectedWeekSkipped, useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { UpsellBenefits } from '../benefits/UpsellBenefits';

interface Props {
  weekId: string;
  planId: string;
  subcategory?: string;
  setSubcategory: (subcategory: string) => void;
  /** Positions count from 1. */
  onCardClicked: (productId: string, position?: number) => void;
}

/** The week's add-ons, those in the box first. */
export const UpsellListings = ({ weekId, planId, subcategory, setSubcategory, onCardClicked }: Props) => {
  const isRunningWeek = useStorefrontStore((store) => !isSelectedWeekSkipped(store));
  const { contentOffsetStyle } = useFloatingButtonLayoutSyles({ screen: StoreStackRoutes.Upsell });
  const { cartState } = useCartSetup({ weekId });

  return (
    <ProductListing
      listingParams={{
        planId,
        selectedWeekId: weekId,
        selectedCategory: MARKET_CATEGORY,
        selectedSubcategory: subcategory,
      }}
      cartState={cartState}
      isRunningWeek={isRunningWeek}
      handleAction={(action) => {
        // The card itself changes the box.
        if (action.type === 'CARD_CLICKED') onCardClicked(action.productId, action.position);
      }}
      ListHeaderComponent={
        <OptionalPart name="UpsellBenefits">
          <UpsellBenefits planId={planId} weekId={weekId} subcategory={subcategory} setSubcategory={setSubcategory} />
        </OptionalPart>
      }
      contentContainerStyle={contentOffsetStyle}
    />
  );
};
