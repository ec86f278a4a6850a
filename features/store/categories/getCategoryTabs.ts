import { Brand } from '@bridge/brands';
import { MARKET_CATEGORY } from '@shop/navigation/storeLinks';
import type { StoreCategory } from '@shop/storefront/StoreCategory';
import { type FilterSelection, FilterTypeEnum } from '@shop/storefront/StoreFilter';

/** The categories that have a tab. Empty ones have one while anything is chosen among the filters. */
export const getShownCategories = (categories: StoreCategory[], chosen: FilterSelection[], brand?: Brand) =>
  categories.filter(
    ({ id, name, unfilteredItemCount = 0 }) =>
      // Korvane sells its add-ons in a step of their own.
      !(brand === Brand.korvane && id === MARKET_CATEGORY) &&
      name !== '' &&
      (chosen.length > 0 || unfilteredItemCount > 0),
  );

/** With filters, a tab tells how many products they leave. */
export const getCategoryTabs = (categories: StoreCategory[], chosen: FilterSelection[]) => {
  const isFiltered = chosen.some(({ typeId }) => typeId !== FilterTypeEnum.SortBy);
  return categories.map(({ id, name, itemCount }) => ({ id, title: isFiltered ? `${name} (${itemCount})` : name }));
};

/** A selected category may have no tab of its own. */
export const getActiveTabIndex = (categories: StoreCategory[], selectedId?: string) =>
  Math.max(
    categories.findIndex(({ id }) => id === selectedId),
    0,
  );
