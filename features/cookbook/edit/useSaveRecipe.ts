import { useT9n } from '@libs/i18n/useT9n';
import { Keyboard } from 'react-native';
import { useUpdateExternalRecipe } from '../data/recipeMutations';
import { createUpdate } from './recipeForm';
import { useEditRecipeStore } from './useEditRecipeStore';

interface Outcomes {
  onSaved: () => void;
  /** Called when the form shows the error. */
  onFailed: () => void;
}

/** Sends all changes at once. Once the screen has gone, `mutate` calls neither of its callbacks. */
export const useSaveRecipe = (recipeId: string, { onSaved, onFailed }: Outcomes) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const { mutate } = useUpdateExternalRecipe();

  return () => {
    const { hasUnsavedChanges, saveState, actions, ...form } = useEditRecipeStore.getState();
    if (!hasUnsavedChanges || saveState === 'saving') return;
    // What is typed during a save would be lost with the form.
    Keyboard.dismiss();
    actions.startSaving();
    mutate(createUpdate(recipeId, form), {
      onSuccess: (recipe) => {
        actions.saveSuccess(recipe);
        onSaved();
      },
      onError: () => {
        actions.saveError(translateRaw('social-recipe-bridge-edit-recipe.error.save-failed'));
        onFailed();
      },
    });
  };
};
