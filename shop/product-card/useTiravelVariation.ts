import { BrandCategory } from '@bridge/brands';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { getCategories } from '@libs/brand-variants/brandCategoryMap';

export enum Variations {
  CONTROL = 'control',
  VARIATION_1 = 'variation-1',
  VARIATION_2 = 'variation-2',
  VARIATION_3 = 'variation-3',
}

/**
 * Which look the storefront's cards have. The variations are named after an experiment; the brand decides between them.
 */
export const useTiravelVariation = (): { variation: Variations } => {
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  const [category] = brand ? getCategories(brand) : [];
  return { variation: category === BrandCategory.MealKit ? Variations.VARIATION_2 : Variations.CONTROL };
};
