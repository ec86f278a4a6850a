/*
 * Lists the ingredients of the loaded product, either those in the box or those from the
 * customer's own kitchen. The meal selection tells for how many people a meal is, which picks the
 * amount in each row, and how often the product is in the box, which counts only for the total
 * above the list.
 */
import { Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { selectNumberOfServings, selectQuantity } from '../../selection/productInBox';
import { useMealSelection } from '../../selection/useMealSelection';
import { useData } from '../data/DataProvider';
import { Ingredient } from './Ingredient';
import { stylesConfig } from './Ingredients.styles';

interface Props {
  /** True for what comes in the box, false for what the customer has at home. */
  isShipped: boolean;
  /** The product whose quantity in the box tells how many people it serves. */
  selectedCustomization: string;
  showIngredientsImages: boolean;
  showIngredientAllergens: boolean;
  /**
   * Has an effect only together with isShipped: the list for the customer's own kitchen never
   * shows the total.
   */
  showServingSize: boolean;
}

export const Ingredients = ({
  isShipped,
  selectedCustomization,
  showIngredientsImages,
  showIngredientAllergens,
  showServingSize,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { productDetails } = useData();
  const { translateRaw } = useT9n('recipe-detail');
  const servings = useMealSelection(selectNumberOfServings);
  // A product that isn't in the box yet counts as one. With 2 servings, a quantity of 3 gives a
  // total of 6, and a quantity of 0 gives 2 instead of 0.
  const quantity = useMealSelection((state) => selectQuantity(state, selectedCustomization)) || 1;
  if (!productDetails) return null;

  // Ingredients are keyed by name below, so a name should occur once in a list.
  const { ingredients, pantryIngredients } = productDetails.product;
  return (
    <View style={styles.list}>
      {isShipped && showServingSize && (
        <Text>
          {translateRaw('recipe-detail.recipe-detail.total-serving-amount-dynamic', { size: servings * quantity })}
        </Text>
      )}
      {(isShipped ? ingredients : pantryIngredients)?.map((ingredient) => (
        <Ingredient
          key={ingredient.name}
          ingredient={ingredient}
          servings={servings}
          showImage={showIngredientsImages}
          showAllergens={showIngredientAllergens}
        />
      ))}
    </View>
  );
};
