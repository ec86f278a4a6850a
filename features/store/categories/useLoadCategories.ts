import { useGetCategoriesQuery } from '@shop/storefront/useGetCategoriesQuery';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { useEffect } from 'react';

/**
 * Keeps the store's categories with their counts under the filters. While others load, the last known ones stay; gives
 * back whether the counts are those of the chosen filters.
 */
export const useLoadCategories = () => {
  const weekId = useStorefrontStore(({ selectedWeekId }) => selectedWeekId) ?? '';
  const selectedFilterIds = useStorefrontStore((store) => store.selectedFilterIds);
  const { data } = useGetCategoriesQuery({
    variables: {
      weekId,
      categoriesFilter: selectedFilterIds.map(({ optionId, typeId }) => ({ option: optionId, type: typeId })),
    },
    skip: !weekId,
  });

  useEffect(() => {
    if (data.length > 0) useStorefrontStore.getState().setAvailableCategories(data);
  }, [data]);
  return data.length > 0;
};
