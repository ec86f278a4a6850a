import { decodeEntities } from '@app/rich-text/decodeEntities';
import { Dialog } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import {
  useRecipeDeletionActions,
  useRecipeDeletionPendingRecipe,
  useRecipeDeletionState,
} from './useRecipeDeletionStore';

/** Asks before a recipe leaves the cookbook. After a failure its button tries again. */
export const RecipeDeleteDialog = ({ testID = 'recipe-delete-dialog' }: { testID?: string }) => {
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
      title={translateRaw('social-recipe-bridge.delete_dialog.title', undefined, 'Delete Recipe')}
      description={decodeEntities(
        translateRaw(
          'social-recipe-bridge.delete_dialog.description',
          { title: recipe.title || recipe.url },
          'Are you sure you want to delete "{{title}}"?',
        ),
      )}
      buttons={[
        {
          title: translateRaw('social-recipe-bridge.delete_dialog.confirm_button', undefined, 'Delete'),
          onPress: confirm,
          loading: isDeleting,
          disabled: isDeleting,
          testID: `${testID}-confirm-button`,
        },
        {
          title: translateRaw('social-recipe-bridge.delete_dialog.cancel_button', undefined, 'Cancel'),
          variant: 'secondary',
          onPress: cancelDelete,
          disabled: isDeleting,
          testID: `${testID}-cancel-button`,
        },
      ]}
    />
  );
};
