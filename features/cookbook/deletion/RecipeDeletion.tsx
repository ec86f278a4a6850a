import { useIsActing } from '@app/acting-instance/useIsActing';
import { useEffect } from 'react';
import { RecipeDeleteDialog } from './RecipeDeleteDialog';
import { type DeletionOptions, useDeleteRecipe } from './useDeleteRecipe';
import { useRegisterDeletionCallbacks } from './useRecipeDeletionStore';

/** Lets a screen delete recipes. Of several that are mounted, the one in front asks and acts. */
export const RecipeDeletion = (options: DeletionOptions) => {
  const callbacks = useDeleteRecipe(options);
  const registerCallbacks = useRegisterDeletionCallbacks();
  const isActing = useIsActing('recipe-deletion');

  useEffect(() => {
    if (isActing) registerCallbacks(callbacks);
  }, [isActing, registerCallbacks, callbacks]);

  return isActing && <RecipeDeleteDialog />;
};
