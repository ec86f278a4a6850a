/*
 * Draws one ingredient as a row, with its picture or, when it has none, a fork and knife icon,
 * followed by its amount in bold and its name.
 */
import { Icon, Text, useVantileStyles } from '@libs/design-system';
import { Image, View } from 'react-native';
import type { Ingredient } from '../data/recipeSchemas';
import { stylesConfig } from './RecipeContent.styles';

/** The amount shows only together with its unit. */
export const RecipeIngredientListItem = ({ ingredient }: { ingredient: Ingredient }) => {
  const styles = useVantileStyles(stylesConfig);
  // A quantity of 0 or an empty unit leaves just the name, while 200 and "g" before "flour" read
  // "200 g flour".
  const { name, quantity, unit, thumbnail_url: picture } = ingredient;
  return (
    <View style={[styles.row, styles.ingredient]}>
      <View style={styles.ingredientImage}>
        {picture ? (
          <Image
            source={{ uri: picture }}
            style={styles.picture}
            resizeMode="cover"
            aria-hidden
            accessibilityIgnoresInvertColors
          />
        ) : (
          <Icon icon="ForkKnifeOutline24" />
        )}
      </View>
      <Text style={styles.text}>
        {!!quantity && !!unit && <Text type="body-md-bold">{`${quantity} ${unit} `}</Text>}
        {name}
      </Text>
    </View>
  );
};
