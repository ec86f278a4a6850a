import { DEFAULT_STORE_CATEGORY } from '@app/links/storeLinks';
import { StoreStackRoutes } from '@app/navigation/storeStackRoutes';
import { FloatingStoreButtonWrapper } from '@shop/floating-store-button/FloatingStoreButtonWrapper';
import { useFloatingButtonLayoutSyles } from '@shop/floating-store-button/useFloatingButtonLayoutSyles';
import { ProductListItem } from '@shop/product-listing/ProductListItem';
import { ProductListingEmpty } from '@shop/product-listing/ProductListingEmpty';
import { ProductListingError } from '@shop/product-listing/ProductListingError';
import { ProductListingLoading } from '@shop/product-listing/ProductListingLoading';
import { type ListingWithBox, useListingWithBox } from '@shop/product-listing/useListingWithBox';
import { isSelectedWeekSkipped } from '@shop/storefront/isSelectedWeekSkipped';
import { useCartSetup } from '@shop/storefront/useCartSetup';
import type { OpeningProducts } from '@shop/storefront/useStorefrontSetup';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CategoryNavigation } from '../categories/CategoryNavigation';
import { FilterListContainer } from '../filter-row/FilterListContainer';
import { WeekHeaderContainer } from '../week-header/WeekHeaderContainer';
import { MealSelectionList } from './MealSelectionList';
import { StorefrontListHeader } from './StorefrontListHeader';
import { useHandleCardAction } from './useHandleCardAction';
import { useStorefrontDisplayEvent } from './useStorefrontDisplayEvent';

interface Props {
  planId: string;
  weekId: string;
  widgetSource?: string;
  openingProducts: OpeningProducts;
}

const noList = { items: undefined, preselectedItemsCount: 0 };

/** The week's products under the headers by which they are browsed, and the button that leads on. */
export const StorefrontContent = ({ planId, weekId, widgetSource, openingProducts }: Props) => {
  useStorefrontDisplayEvent();
  const category = useStorefrontStore(({ selectedCategory }) => selectedCategory?.id) ?? DEFAULT_STORE_CATEGORY;
  const subcategory = useStorefrontStore(({ selectedSubcategory }) => selectedSubcategory?.id);
  const filters = useStorefrontStore(({ selectedFilterIds }) => selectedFilterIds);
  const hasCategories = useStorefrontStore(({ availableCategories }) => availableCategories.length > 0);
  const isRunningWeek = useStorefrontStore((store) => !isSelectedWeekSkipped(store));
  const { contentOffsetStyle } = useFloatingButtonLayoutSyles({ screen: StoreStackRoutes.Storefront });
  const handleAction = useHandleCardAction({ planId, widgetSource });

  const selectedFilters = filters.map(({ optionId, typeId }) => ({ option: optionId, type: typeId }));
  const { cartState } = useCartSetup({ weekId });
  const listing = useListingWithBox(
    {
      selectedWeekId: weekId,
      selectedCategory: category,
      selectedSubcategory: subcategory,
      selectedFilters,
      initialData: openingProducts,
    },
    cartState,
  );
  const { items, preselectedItemsCount } = listing.status === 'success' ? listing : noList;

  return (
    <SafeAreaView style={{ flex: 1 }} edges={['top']} testID="safe-area-view">
      <FloatingStoreButtonWrapper screen={StoreStackRoutes.Storefront} hideButton={listing.status !== 'success'}>
        <MealSelectionList
          listingKey={JSON.stringify([weekId, category, subcategory, selectedFilters])}
          header={<WeekHeaderContainer />}
          navigation={<CategoryNavigation />}
          stickyRow={
            hasCategories && <FilterListContainer itemsCount={items?.length} isLoading={listing.status === 'loading'} />
          }
          placeholder={getPlaceholder(listing)}
          ListHeaderComponent={StorefrontListHeader}
          ListEmptyComponent={NothingFound}
          data={items}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <ProductListItem
              product={item}
              position={index + 1}
              isAfterSelected={index > 0 && index === preselectedItemsCount}
              isRunningWeek={isRunningWeek}
              handleAction={handleAction}
            />
          )}
          contentContainerStyle={contentOffsetStyle}
        />
      </FloatingStoreButtonWrapper>
    </SafeAreaView>
  );
};

const getPlaceholder = (listing: ListingWithBox) => {
  if (listing.status === 'loading') return <ProductListingLoading />;
  return listing.status === 'error' ? <ProductListingError onRetry={listing.retry} /> : undefined;
};

const NothingFound = () => {
  const hasFilters = useStorefrontStore(({ selectedFilterIds }) => selectedFilterIds.length > 0);
  const clearFilters = useStorefrontStore((store) => store.clearFilters);
  return <ProductListingEmpty showCta={hasFilters} onCtaClicked={clearFilters} />;
};
