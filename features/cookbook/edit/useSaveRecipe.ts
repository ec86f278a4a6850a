import { useT9n } from '@libs/i18n/useT9n';
import { isFetchError } from '@libs/network/rest/FetchError';
import { Keyboard } from 'react-native';
import { useUpdateExternalRecipe } from '../data/recipeMutations';
import { type FieldErrors, UpdateExternalRecipeErrorSchema } from '../data/recipeSchemas';
import { createUpdate } from './recipeForm';
import { useEditRecipeStore } from './useEditRecipeStore';

const readFieldErrors = async (error: Error): Promise<FieldErrors | undefined> => {
  const body = isFetchError(error) ? await error.response?.json().catch(() => undefined) : undefined;
  return UpdateExternalRecipeErrorSchema.safeParse(body).data?.errors;
};

interface Outcomes {
  onSaved: () => void;
  /** The reason stands in the store by then. */
  onFailed: () => void;
}

/** Sends all changes at once. An answer that comes after the screen has gone is nobody's. */
export const useSaveRecipe = (recipeId: string, { onSaved, onFailed }: Outcomes) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const { mutate } = useUpdateExternalRecipe();

  return () => {
    const { hasUnsavedChanges, saveState, actions, ...form } = useEditRecipeStore.getState();
    if (!hasUnsavedChanges || saveState === 'saving') return;
    Keyboard.dismiss();
    actions.startSaving();
    mutate(createUpdate(recipeId, form), {
      onSuccess: (recipe) => {
        actions.saveSuccess(recipe);
        onSaved();
      },
      onError: async (error) => {
        const fieldErrors = await readFieldErrors(error);
        const current = useEditRecipeStore.getState();
        if (current.recipeId !== form.recipeId || current.saveState !== 'saving') return;
        actions.saveError(
          translateRaw(
            'social-recipe-bridge-edit-recipe.error.save-failed',
            undefined,
            'Unable to save your changes. Please try again.',
          ),
          fieldErrors,
        );
        onFailed();
      },
    });
  };
};
