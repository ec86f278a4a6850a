import { useToast } from '@app/toast/toastStore';
import { useT9n } from '@libs/i18n/useT9n';
import { CustomerGoneError } from '@libs/network/common/CustomerGoneError';
import {
  CookbookRecipeDeleteCancelEvent,
  CookbookRecipeDeleteConfirmEvent,
  CookbookRecipeDeleteInitiateEvent,
} from '../analytics/cookbookEvents';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import { useDeleteExternalRecipe } from '../data/recipeMutations';
import type { DeletableRecipe, DeletionCallbacks } from './useRecipeDeletionStore';

export interface DeletionOptions {
  screenName: string;
  onDeleteSuccess?: () => void;
}

const TOAST_DURATION = 3000;

/** The callbacks that a screen registers with the deletion store. */
export const useDeleteRecipe = ({ screenName, onDeleteSuccess = () => {} }: DeletionOptions): DeletionCallbacks => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const { showToast } = useToast();
  const { mutateAsync } = useDeleteExternalRecipe();
  const track = useTrackCookbookEvent();

  const describe = ({ id, title = '' }: DeletableRecipe) => ({ screenName, recipeId: id, recipeTitle: title });

  const tellSuccess = () =>
    showToast({
      id: 'recipe-deleted',
      variant: 'success',
      autoHide: true,
      duration: TOAST_DURATION,
      title: translateRaw('social-recipe-bridge.toast.delete_success.title'),
      description: translateRaw('social-recipe-bridge.toast.delete_success.description'),
    });

  const tellFailure = () =>
    showToast({
      id: 'recipe-delete-error',
      variant: 'error',
      autoHide: true,
      duration: TOAST_DURATION,
      title: translateRaw('social-recipe-bridge.toast.delete_error.title'),
      description: translateRaw('social-recipe-bridge.toast.delete_error.description'),
    });

  return {
    onInitiate: (recipe) => track(CookbookRecipeDeleteInitiateEvent(describe(recipe))),
    onConfirm: async (recipe) => {
      track(CookbookRecipeDeleteConfirmEvent(describe(recipe)));
      try {
        await mutateAsync({ id: recipe.id });
        onDeleteSuccess();
        tellSuccess();
      } catch (error) {
        // Somebody else has signed in, whom it doesn't concern.
        if (!(error instanceof CustomerGoneError)) tellFailure();
        throw error;
      }
    },
    onCancel: ({ id }) => track(CookbookRecipeDeleteCancelEvent({ screenName, recipeId: id })),
  };
};
