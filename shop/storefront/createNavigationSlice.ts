import type { TypedSliceCreator } from '@app/typing/TypedSliceCreator';
import { DEFAULT_STORE_CATEGORY } from '../navigation/storeLinks';
import { clearFilterSelection, type FilterSlice } from './createFilterSlice';
import {
  type CategorySelection,
  getFirstCategory,
  type StoreCategory,
  type StoreSubcategory,
  selectCategory,
  selectCategoryById,
} from './StoreCategory';
import type { StoreFilter } from './StoreFilter';
import type { WeekItem } from './WeekItem';

interface NavigationData {
  categories?: StoreCategory[];
  filters?: StoreFilter[];
  selectedCategoryId?: string;
}

export interface NavigationSlice extends CategorySelection {
  selectedWeekId?: string;
  selectedWeekItem?: WeekItem;
  availableWeeks: WeekItem[];
  availableCategories: StoreCategory[];
  selectedSubcategories: StoreSubcategory[];
  /** The product whose customisation drawer is open; the empty text while it is closed. */
  customizationId: string;
  /** Where the card stands that opened it. */
  customizationRecipePosition?: number;
  hasInitializedNavigationData: boolean;
  setSelectedWeek: (week: WeekItem) => void;
  /** A week that is already chosen stays while it is listed, then the preferred one counts, then the first. */
  initializeWeeks: (weeks: WeekItem[], preferredWeekId?: string) => void;
  updateWeekItem: (weekId: string, week: WeekItem) => void;
  setSelectedCategory: (category: StoreCategory, subcategory?: StoreSubcategory) => void;
  setSelectedCategoryFromId: (categoryId: string, subcategoryId?: string) => void;
  setAvailableCategories: (categories: StoreCategory[]) => void;
  setAvailableSubcategories: (subcategories: StoreSubcategory[]) => void;
  setSelectedSubcategory: (subcategory?: StoreSubcategory) => void;
  setCustomizationId: (productId: string, recipePosition?: number) => void;
  initializeNavigationData: (data: NavigationData) => void;
}

const findWeek = (weeks: WeekItem[], weekId?: string) => weeks.find(({ id }) => id === weekId);

export const createNavigationSlice: TypedSliceCreator<NavigationSlice & FilterSlice, NavigationSlice> = (set) => ({
  selectedWeekId: undefined,
  selectedWeekItem: undefined,
  availableWeeks: [],
  selectedCategory: undefined,
  availableCategories: [],
  selectedSubcategory: undefined,
  availableSubcategories: [],
  selectedSubcategories: [],
  customizationId: '',
  customizationRecipePosition: undefined,
  hasInitializedNavigationData: false,

  setSelectedWeek: (week) =>
    set(({ availableCategories }) => ({
      ...clearFilterSelection(),
      ...selectCategoryById(availableCategories, DEFAULT_STORE_CATEGORY),
      selectedWeekId: week.id,
      selectedWeekItem: week,
    })),
  initializeWeeks: (weeks, preferredWeekId) =>
    set((state) => {
      const selectedWeekItem = findWeek(weeks, state.selectedWeekId) ?? findWeek(weeks, preferredWeekId) ?? weeks[0];
      return { availableWeeks: weeks, selectedWeekId: selectedWeekItem?.id, selectedWeekItem };
    }),
  updateWeekItem: (weekId, week) =>
    set(({ availableWeeks, selectedWeekId, selectedWeekItem }) => ({
      availableWeeks: availableWeeks.map((item) => (item.id === weekId ? { ...week } : item)),
      selectedWeekItem: weekId === selectedWeekId ? { ...week } : selectedWeekItem,
    })),

  setSelectedCategory: (category, subcategory) => set(selectCategory(category, subcategory)),
  setSelectedCategoryFromId: (categoryId, subcategoryId) =>
    set(({ availableCategories }) => selectCategoryById(availableCategories, categoryId, subcategoryId)),
  setAvailableCategories: (availableCategories) =>
    set(({ selectedCategory }) => ({
      availableCategories,
      selectedCategory: selectedCategory ?? getFirstCategory(availableCategories),
    })),
  setAvailableSubcategories: (availableSubcategories) => set({ availableSubcategories }),
  setSelectedSubcategory: (selectedSubcategory) => set({ selectedSubcategory }),
  setCustomizationId: (customizationId, customizationRecipePosition) =>
    set({ customizationId, customizationRecipePosition }),

  initializeNavigationData: ({ categories = [], filters = [], selectedCategoryId }) =>
    set((state) => ({
      availableCategories: categories,
      availableFilters: filters,
      selectedCategory:
        categories.find(({ id }) => id === selectedCategoryId) ??
        state.selectedCategory ??
        getFirstCategory(categories),
      selectedWeekId: state.selectedWeekId || undefined,
      hasInitializedNavigationData: true,
    })),
});
