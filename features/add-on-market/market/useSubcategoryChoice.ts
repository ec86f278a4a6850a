import type { UpsellParams } from '@shop/navigation/StoreStackParamsList';
import { MARKET_CATEGORY } from '@shop/navigation/storeLinks';
import type { StoreSubcategory } from '@shop/storefront/StoreCategory';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { useState } from 'react';

const NONE: StoreSubcategory[] = [];

/** The subcategory that the market shows: asked for by whoever opened it, then chosen by the customer. */
export const useSubcategoryChoice = (params?: UpsellParams) => {
  const subcategories = useStorefrontStore(
    ({ availableCategories }) => availableCategories.find(({ id }) => id === MARKET_CATEGORY)?.subcategories ?? NONE,
  );
  const [choice, setChoice] = useState({ subcategory: params?.preSelectedSubcategory, position: 1 });

  // A market that is already open gets new parameters: a subcategory, or a link that may also ask for all add-ons.
  const [followed, setFollowed] = useState(params);
  if (params !== followed) {
    setFollowed(params);
    if (params?.isDeepLink || params?.preSelectedSubcategory) {
      setChoice({ subcategory: params.preSelectedSubcategory, position: 1 });
    }
  }

  const isOffered = subcategories.length === 0 || subcategories.some(({ id }) => id === choice.subcategory);
  return {
    subcategories,
    subcategory: (isOffered && choice.subcategory) || undefined,
    /** Where the chosen chip stands, from 1. */
    position: isOffered ? choice.position : 1,
    setSubcategory: (subcategory?: string, position = 1) => setChoice({ subcategory, position }),
  };
};
