import type { StorefrontParams } from '@shop/navigation/StoreStackParamsList';
import { openCategory, useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { useEffect, useRef } from 'react';

/**
 * Opens the category that the route names, when the week's categories are there: once for each opening, and again in a
 * store that starts anew, as it does for a link to a week that it doesn't list.
 */
export const useRequestedCategory = (params: StorefrontParams | undefined) => {
  const categories = useStorefrontStore(({ availableCategories }) => availableCategories);
  const isFilled = useStorefrontStore(({ hasInitializedNavigationData }) => hasInitializedNavigationData);
  const looked = useRef<StorefrontParams>(undefined);
  const settled = useRef<StorefrontParams>(undefined);

  useEffect(() => {
    if (!isFilled) settled.current = undefined;
  }, [isFilled]);

  useEffect(() => {
    if (categories.length === 0 || !params?.categoryId || settled.current === params) return;
    const isListed = categories.some(({ id }) => id === params.categoryId);
    // These may still be the categories of the week before: if the category isn't among them, the next list decides.
    if (isListed || looked.current === params) settled.current = params;
    looked.current = params;
    openCategory(params.categoryId, params.preSelectedSubcategory);
  }, [categories, params]);
};
