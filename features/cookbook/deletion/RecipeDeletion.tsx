import { useIsActing } from '@app/acting-instance/useIsActing';
import { decodeEntities } from '@app/rich-text/decodeEntities';
import { Dialog } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useEffect } from 'react';
import { type DeletionOptions, useDeleteRecipe } from './useDeleteRecipe';
import {
  useRecipeDeletionActions,
  useRecipeDeletionPendingRecipe,
  useRecipeDeletionState,
  useRegisterDeletionCallbacks,
} from './useRecipeDeletionStore';

/** Asks for confirmation. After a failed deletion, "Delete" tries again. */
const RecipeDeleteDialog = ({ testID = 'recipe-delete-dialog' }: { testID?: string }) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const recipe = useRecipeDeletionPendingRecipe();
  const { status } = useRecipeDeletionState();
  const { initiateDelete, confirmDelete, cancelDelete } = useRecipeDeletionActions();
  if (!recipe) return null;

  const isDeleting = status === 'deleting';
  const confirm = () => {
    if (status === 'error') initiateDelete(recipe);
    void confirmDelete();
  };

  return (
    <Dialog
      visible
      testID={testID}
      onDismiss={cancelDelete}
      title={translateRaw('social-recipe-bridge.delete_dialog.title')}
      description={decodeEntities(
        translateRaw('social-recipe-bridge.delete_dialog.description', { title: recipe.title || recipe.url }),
      )}
      buttons={[
        {
          title: translateRaw('social-recipe-bridge.delete_dialog.confirm_button'),
          onPress: confirm,
          loading: isDeleting,
          disabled: isDeleting,
          testID: `${testID}-confirm-button`,
        },
        {
          title: translateRaw('social-recipe-bridge.delete_dialog.cancel_button'),
          variant: 'secondary',
          onPress: cancelDelete,
          disabled: isDeleting,
          testID: `${testID}-cancel-button`,
        },
      ]}
    />
  );
};

/**
 * Lets a screen delete recipes. The list and the recipe above it both have one: only that of the screen in front shows
 * the dialog and has its callbacks called.
 */
export const RecipeDeletion = (options: DeletionOptions) => {
  const callbacks = useDeleteRecipe(options);
  const registerCallbacks = useRegisterDeletionCallbacks();
  const isActing = useIsActing('recipe-deletion');

  useEffect(() => {
    if (isActing) registerCallbacks(callbacks);
  }, [isActing, registerCallbacks, callbacks]);

  return isActing && <RecipeDeleteDialog />;
};
