import { MARKET_CATEGORY } from '../navigation/storeLinks';

export interface StoreSubcategory {
  id: string;
  name: string;
  itemCount: number;
}

/** One category of a week's menu. */
export interface StoreCategory {
  id: string;
  name: string;
  /** How many products it has under the chosen filters. */
  itemCount: number;
  /** How many it has without them. */
  unfilteredItemCount?: number;
  isFiltersDisabled?: boolean | null;
  subcategories: StoreSubcategory[];
  applicablePromiseType?: string;
}

export interface CategorySelection {
  selectedCategory?: StoreCategory;
  availableSubcategories: StoreSubcategory[];
  selectedSubcategory?: StoreSubcategory;
}

/** The category that a store opens with: the add-ons come later. */
export const getFirstCategory = (categories: StoreCategory[]) => categories.find(({ id }) => id !== MARKET_CATEGORY);

export const selectCategory = (category?: StoreCategory, subcategory?: StoreSubcategory): CategorySelection => ({
  selectedCategory: category,
  availableSubcategories: category?.subcategories ?? [],
  selectedSubcategory: subcategory,
});

export const selectCategoryById = (categories: StoreCategory[], categoryId: string, subcategoryId?: string) => {
  const category = categories.find(({ id }) => id === categoryId);
  return selectCategory(
    category,
    category?.subcategories?.find(({ id }) => id === subcategoryId),
  );
};
