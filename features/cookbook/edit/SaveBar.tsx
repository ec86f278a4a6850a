/*
 * Shows the save button at the bottom of the edit form, disabled while there is nothing to save.
 */
import { Button, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { stylesConfig } from './EditRecipeForm.styles';
import { useEditRecipeHasUnsavedChanges, useEditRecipeIsSaving } from './useEditRecipeStore';

export const SaveBar = ({ onSave }: { onSave: () => void }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  // Height of the empty view under the button, which keeps it clear of the system's own controls
  // at the screen's edge. It is 0 where there are none.
  const { bottom } = useSafeAreaInsets();
  const hasUnsavedChanges = useEditRecipeHasUnsavedChanges();
  // Also disables the button, so a second press can't start another save while one is running.
  const isSaving = useEditRecipeIsSaving();
  return (
    <View style={styles.saveBar}>
      <Button
        fullWidth
        size="sm"
        loading={isSaving}
        disabled={!hasUnsavedChanges || isSaving}
        onPress={onSave}
        testID="save-recipe-button"
        accessibilityLabel={translateRaw('social-recipe-bridge-edit-recipe.accessibility.save.button')}
      >
        {translateRaw('social-recipe-bridge-edit-recipe.button.save')}
      </Button>
      <View style={{ height: bottom }} />
    </View>
  );
};
