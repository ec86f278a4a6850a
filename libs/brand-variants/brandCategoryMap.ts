import { Brand, BrandCategory } from '@bridge/brands';

/** A brand may sit in two categories: look-ups walk them in this order, so the first one wins. */
export const brandCategoryMap: Record<BrandCategory, readonly Brand[]> = {
  [BrandCategory.RTE]: [Brand.korvane, Brand.ambrivo],
  [BrandCategory.WLMealKit]: [Brand.dunmoric, Brand.simbrel, Brand.pellatra],
  [BrandCategory.MealKit]: [Brand.dunmoric, Brand.simbrel, Brand.pellatra, Brand.tovalo],
};

export const isInCategory = (brand: Brand, category: string): boolean =>
  brandCategoryMap[category as BrandCategory]?.includes(brand) ?? false;

export const getCategories = (brand: Brand): BrandCategory[] =>
  (Object.keys(brandCategoryMap) as BrandCategory[]).filter((category) => isInCategory(brand, category));

/** What may differ by brand: an entry for a brand itself, for a category of brands, and one for all others. */
export type ByBrand<Entry> = { default: Entry } & { [Key in Brand | BrandCategory]?: Entry };
