import type { StorefrontParams } from '@shop/navigation/StoreStackParamsList';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { useEffect, useRef } from 'react';

/** Opens the category that the route names: once for each opening, when the week's categories are there. */
export const useRequestedCategory = (params: StorefrontParams | undefined) => {
  const hasCategories = useStorefrontStore(({ availableCategories }) => availableCategories.length > 0);
  const applied = useRef<StorefrontParams>(undefined);

  useEffect(() => {
    if (!hasCategories || !params?.categoryId || applied.current === params) return;
    applied.current = params;
    useStorefrontStore.getState().setSelectedCategoryFromId(params.categoryId, params.preSelectedSubcategory);
  }, [hasCategories, params]);
};
