import { StoreModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { ProductListingEmpty } from '@shop/product-listing/ProductListingEmpty';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { CategoryHeader } from '../categories/CategoryHeader';
import { CategoryBenefit } from './StorefrontBenefits';

/** What stands above the first product and scrolls away with it, or says that there is none. */
export const StorefrontListHeader = ({ isEmpty }: { isEmpty: boolean }) => {
  const canDeselectMeals = useFeatureIsEnabled(StoreModuleFeatureFlagKeys.QLMB_STOREFRONT_DESELECT_MEALS_CTA);
  const hasFilters = useStorefrontStore(({ selectedFilterIds }) => selectedFilterIds.length > 0);
  const clearFilters = useStorefrontStore((store) => store.clearFilters);

  return (
    <>
      {canDeselectMeals && <CategoryHeader />}
      <CategoryBenefit />
      {isEmpty && <ProductListingEmpty showCta={hasFilters} onCtaClicked={clearFilters} />}
    </>
  );
};
