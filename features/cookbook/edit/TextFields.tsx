/*
 * Draws the two single text fields of the edit form, title and source, each under its heading.
 * Both show the text from the edit store and send every change back through an update action, so
 * the store holds the only copy. The label for screen readers depends on whether the field is
 * empty.
 */
import { InputField, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { stylesConfig } from './EditRecipeForm.styles';
import { useEditRecipeActions, useEditRecipeSource, useEditRecipeTitle } from './useEditRecipeStore';

export const TitleField = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  const title = useEditRecipeTitle();
  // Given to `onChangeText` as it is, so it has to take the new text as its first argument.
  const { updateTitle } = useEditRecipeActions();
  return (
    <View style={styles.section}>
      <Text type="body-md-bold">{translateRaw('social-recipe-bridge-edit-recipe.field.1')}</Text>
      <InputField
        value={title}
        onChangeText={updateTitle}
        testID="edit-recipe-name-input"
        placeholder={translateRaw('social-recipe-bridge-edit-recipe.field.1.placeholder')}
        accessibilityLabel={
          title
            ? translateRaw('social-recipe-bridge-edit-recipe.accessibility.edit.title.pre-filled')
            : translateRaw('social-recipe-bridge-edit-recipe.accessibility.edit.title.empty')
        }
      />
    </View>
  );
};

/**
 * Starts with the recipe's `url`. Capitals and corrections are turned off because they would alter
 * an address while it is being typed.
 */
export const SourceField = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  const source = useEditRecipeSource();
  const { updateSource } = useEditRecipeActions();
  // The field's name and the note that it is optional are two translations, joined by a space
  // here, so neither text needs to bring one.
  const label = translateRaw('social-recipe-bridge-edit-recipe.field.3');
  const optional = translateRaw('social-recipe-bridge-edit-recipe.field.3.optional');
  return (
    <View style={styles.section}>
      <Text type="body-md-bold">{`${label} ${optional}`}</Text>
      <InputField
        value={source}
        onChangeText={updateSource}
        keyboardType="url"
        autoCapitalize="none"
        autoCorrect={false}
        testID="edit-recipe-source-input"
        placeholder={translateRaw('social-recipe-bridge-edit-recipe.field.3.placeholder')}
        accessibilityLabel={
          source
            ? translateRaw('social-recipe-bridge-edit-recipe.accessibility.edit.recipe.source.pre-filled')
            : translateRaw('social-recipe-bridge-edit-recipe.accessibility.edit.recipe.source.empty')
        }
      />
    </View>
  );
};
