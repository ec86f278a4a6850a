import { watchCustomer } from '@bridge/repositories/customerChange';
import { useCreateExternalRecipe } from '../data/recipeMutations';
import type { ExternalRecipeListItem } from '../data/recipeSchemas';
import { type SaveState, useAddRecipeLinkStore } from './useAddRecipeLinkStore';

const { onSaveRecipeLink } = useAddRecipeLinkStore.getState();

/**
 * Saves a link into the cookbook. Several may be saved at once, and the store knows the state of one: who wants to know
 * how a certain link fared waits for the promise.
 */
export const useAddRecipeLinkWithAPI = () => {
  const { mutateAsync } = useCreateExternalRecipe();

  const saveRecipeLink = async (url: string): Promise<ExternalRecipeListItem> => {
    const hasCustomerGone = watchCustomer();
    const end = (saveState: SaveState) => {
      if (!hasCustomerGone()) useAddRecipeLinkStore.setState({ saveState });
    };
    onSaveRecipeLink(url);
    try {
      const lastSavedRecipe = await mutateAsync({ url });
      end({ status: 'success', lastSavedRecipe });
      return lastSavedRecipe;
    } catch (error) {
      end({ status: 'error', error });
      throw error;
    }
  };
  return { saveRecipeLink };
};
