import type { TypedSliceCreator } from '@app/typing/TypedSliceCreator';

export interface MealSelectionSlice {
  activeCategoryTabIndex: number;
  setActiveCategoryTabIndex: (index: number) => void;
  isInitialStoreDataLoaded: boolean;
  setIsInitialStoreDataLoaded: (isLoaded: boolean) => void;
}

export const createMealSelectionSlice: TypedSliceCreator<MealSelectionSlice, MealSelectionSlice> = (set) => ({
  activeCategoryTabIndex: 0,
  isInitialStoreDataLoaded: false,
  setActiveCategoryTabIndex: (activeCategoryTabIndex) => set({ activeCategoryTabIndex }),
  setIsInitialStoreDataLoaded: (isInitialStoreDataLoaded) => set({ isInitialStoreDataLoaded }),
});
