/*
 * Lists the ingredients of the edit form, each as a row with name, quantity and a delete button,
 * and ends with a button that adds one. The section reads the rows from the edit store and hands
 * each down as a prop. A row sends its changes back to the store with its id, and the new text
 * returns by the same way, so the fields keep no copy.
 */
import { IconButton, InputField, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { memo } from 'react';
import { View } from 'react-native';
import { AddRowButton } from './AddRowButton';
import { stylesConfig } from './EditRecipeForm.styles';
import type { IngredientRow } from './recipeForm';
import { useEditRecipeActions, useEditRecipeIngredients } from './useEditRecipeStore';

export const IngredientSection = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  // The rows are keyed by the ids that were made up for the form. Names may repeat or be empty,
  // and with the index as key, removing a row would hand its fields to the ingredient after it.
  const ingredients = useEditRecipeIngredients();
  const { addIngredient } = useEditRecipeActions();
  return (
    <View style={styles.section}>
      <Text type="body-md-bold">{translateRaw('social-recipe-bridge-edit-recipe.field.4.title')}</Text>
      {ingredients.map((ingredient, index) => (
        <IngredientFields key={ingredient.id} ingredient={ingredient} index={index} />
      ))}
      <AddRowButton
        onPress={addIngredient}
        testID="add-ingredient-button"
        accessibilityLabel={translateRaw('social-recipe-bridge-edit-recipe.accessibility.add.ingredient.cta')}
      >
        {translateRaw('social-recipe-bridge-edit-recipe.cta.add.ingredient')}
      </AddRowButton>
    </View>
  );
};

/** Memoised, so that typing redraws only its own row. */
const IngredientFields = memo(({ ingredient, index }: { ingredient: IngredientRow; index: number }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  // Taken from the store here and not passed as props: a callback made anew by the section on each
  // render would differ every time and defeat `memo`.
  const { updateIngredient, removeIngredient } = useEditRecipeActions();
  // The unit is part of `quantity`: 200 and "g" arrive as "200 g", and 200 without a unit as
  // "200". The index goes only into the test IDs, but removing a row still redraws those below it,
  // since theirs drops by one.
  const { id, name, quantity } = ingredient;
  return (
    <View style={styles.ingredient}>
      <InputField
        value={name}
        onChangeText={(text) => updateIngredient(id, 'name', text)}
        style={styles.ingredientName}
        testID={`ingredient-name-${index}`}
        placeholder={translateRaw('social-recipe-bridge-edit-recipe.field.4.placeholder.ingredient')}
        accessibilityLabel={
          name
            ? translateRaw('social-recipe-bridge-edit-recipe.accessibility.edit.ingredient.pre-filled')
            : translateRaw('social-recipe-bridge-edit-recipe.accessibility.edit.ingredient.empty')
        }
      />
      <InputField
        value={quantity}
        onChangeText={(text) => updateIngredient(id, 'quantity', text)}
        style={styles.ingredientQuantity}
        testID={`ingredient-quantity-${index}`}
        placeholder={translateRaw('social-recipe-bridge-edit-recipe.field.4.placeholder.quantity')}
        accessibilityLabel={
          quantity
            ? translateRaw('social-recipe-bridge-edit-recipe.accessibility.edit.ingredient.quantity.pre-filled')
            : translateRaw('social-recipe-bridge-edit-recipe.accessibility.edit.ingredient.quantity.empty')
        }
      />
      <IconButton
        icon="TrashCanOutline24"
        variant="tertiary"
        onPress={() => removeIngredient(id)}
        testID={`remove-ingredient-${index}`}
        altText={translateRaw('social-recipe-bridge-edit-recipe.accessibility.remove.ingredient.icon')}
      />
    </View>
  );
});
IngredientFields.displayName = 'IngredientFields';
