import { FilterList } from '@shop/filters/FilterList';
import { useFilterSelection } from '@shop/filters/useFilterSelection';
import { useFiltersModal } from '@shop/filters/useFiltersModal';
import { useFilterTracking } from '@shop/filters/useFilterTracking';
import { MARKET_CATEGORY } from '@shop/navigation/storeLinks';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { useEffect, useEffectEvent, useRef } from 'react';
import { NoFiltersAvailableMessage } from './NoFiltersAvailableMessage';
import { SubcategoryList } from './SubcategoryList';

interface Props {
  /** How many products the listing has. */
  itemsCount?: number;
  isLoading?: boolean;
}

/** The row between the category's tabs and its products that narrows them down. */
export const FilterListContainer = ({ itemsCount = 0, isLoading = false }: Props) => {
  const categoryId = useStorefrontStore(({ selectedCategory }) => selectedCategory?.id);
  // The store's first answer doesn't say it; the categories that are loaded next do.
  const hasNoFilters = useStorefrontStore(
    ({ availableCategories }) => availableCategories.find(({ id }) => id === categoryId)?.isFiltersDisabled,
  );
  const filters = useStorefrontStore(({ availableFilters }) => availableFilters);
  const selectedFilterIds = useStorefrontStore((state) => state.selectedFilterIds);
  const { selection, toggle } = useFilterSelection();
  const { trackExposedFilterClick, trackOpenDrawer, trackLoadResults } = useFilterTracking();
  const isWaitingForResults = useRef(false);

  const reportResults = useEffectEvent(() => {
    if (!isWaitingForResults.current || isLoading) return;
    isWaitingForResults.current = false;
    trackLoadResults(selectedFilterIds, itemsCount, 'exposed_filters');
  });
  // A pressed filter reaches the store, and with it the listing, 300 ms later.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when one of them changes
  useEffect(reportResults, [itemsCount, selectedFilterIds, isLoading]);

  if (categoryId === MARKET_CATEGORY) return <SubcategoryList />;
  if (hasNoFilters) return <NoFiltersAvailableMessage />;

  const select = (type: string, option: string, index: number, wasSelected: boolean) => {
    trackExposedFilterClick(toggle(type, option), option, !wasSelected, index);
    isWaitingForResults.current = true;
  };
  const openDrawer = () => {
    useFiltersModal.getState().show();
    trackOpenDrawer();
  };

  return (
    <FilterList
      filters={filters.flatMap(({ type, options }) =>
        options.map((option) => ({ type, option: option.type, title: option.title })),
      )}
      selectedFilterIds={selection}
      onFilterSelect={select}
      onAdvancedFilterPress={openDrawer}
    />
  );
};
