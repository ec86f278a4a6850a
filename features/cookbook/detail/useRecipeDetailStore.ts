/*
 * Holds one selected recipe, or null, in a store for the whole app. Hooks read the recipe, its id
 * or whether there is one, and the actions replace or clear it.
 */
import { onSignOut } from '@app/sign-out/onSignOut';
import { create } from 'zustand';
import type { DeletableRecipe } from '../deletion/useRecipeDeletionStore';

interface RecipeDetailStore {
  selectedRecipeDetail: DeletableRecipe | null;
  actions: {
    setSelectedRecipeDetail: (recipe: DeletableRecipe) => void;
    clearSelectedRecipeDetail: () => void;
  };
}

/** A recipe that other features have selected. The cookbook's own screens read the route's parameters instead. */
export const useRecipeDetailStore = create<RecipeDetailStore>((set) => ({
  selectedRecipeDetail: null,
  actions: {
    setSelectedRecipeDetail: (selectedRecipeDetail) => set({ selectedRecipeDetail }),
    clearSelectedRecipeDetail: () => set({ selectedRecipeDetail: null }),
  },
}));

// Registered once, when the module loads. It goes through `getState` because hooks can't be called
// outside a component.
onSignOut(() => useRecipeDetailStore.getState().actions.clearSelectedRecipeDetail());

export const useRecipeDetailSelectedRecipe = () =>
  useRecipeDetailStore(({ selectedRecipeDetail }) => selectedRecipeDetail);
/**
 * `set` merges, so this object stays the same and its readers aren't redrawn by a new selection.
 */
export const useRecipeDetailActions = () => useRecipeDetailStore(({ actions }) => actions);
export const useRecipeDetailSelectedId = () => useRecipeDetailSelectedRecipe()?.id ?? null;
export const useRecipeDetailHasSelection = () => useRecipeDetailSelectedRecipe() !== null;
