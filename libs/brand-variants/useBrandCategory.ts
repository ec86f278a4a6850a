/*
 * Returns the first category mapped to the current brand and throws when there is none, so callers
 * can rely on a value.
 */
import type { BrandCategory } from '@bridge/brands';
import { getCategories } from './brandCategoryMap';
import { useKnownBrand } from './useKnownBrand';

export const useBrandCategory = (): BrandCategory => {
  const brand = useKnownBrand('useBrandCategory');
  const [category] = getCategories(brand);
  if (!category) {
    throw new Error(`@libs/brand-variants | useBrandCategory | Brand "${brand}" not found in brandCategoryMap`);
  }
  return category;
};
