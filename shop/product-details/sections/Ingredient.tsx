/*
 * Draws one ingredient as a row: an optional picture, then its name, countries of origin, amount
 * and, if wanted, allergens. The amount is looked up for the given number of servings and joins
 * the name in the text for screen readers. The picture is hidden from them, as it would only
 * repeat the name. Origin decides for itself whether there is a country worth showing.
 */
import placeholder from '@assets/recipe/placeholder.webp';
import type { IngredientFragment } from '@graphql';
import { speakForChildren, TagStatic, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { ImageCloudinary } from '../../pictures-and-prices/ImageCloudinary';
import { IngredientAllergens } from './IngredientAllergens';
import { stylesConfig } from './Ingredients.styles';

const IMAGE_SIZE = 40;

interface Props {
  ingredient: IngredientFragment;
  /** How many people a meal is for: the gateway has an amount for each number. */
  servings: number;
  showImage: boolean;
  showAllergens: boolean;
}

export const Ingredient = ({ ingredient, servings, showImage, showAllergens }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { name, image, yields, countriesOfOrigin, allergens } = ingredient;
  // Only an exact match counts, nothing is scaled: with yields for 2 and 4, servings of 2 takes
  // the first, while 3 finds none and the row goes without an amount.
  const amount = yields?.find((item) => item.servings === servings)?.displayAmount;
  // Without an amount the name is spoken alone, so that no "undefined" or loose comma is read out.
  const spokenText = amount ? `${name}, ${amount}` : name;

  return (
    <View style={styles.ingredient}>
      {showImage && (
        <View aria-hidden style={styles.picture}>
          <ImageCloudinary
            source={{ uri: image ?? undefined }}
            width={IMAGE_SIZE}
            height={IMAGE_SIZE}
            alt={name}
            fallbackSource={placeholder}
          />
        </View>
      )}
      <View style={styles.facts}>
        <View style={styles.facts} {...speakForChildren(spokenText)}>
          <Text type="body-md-bold" accessible={false}>
            {name}
          </Text>
          <Origin countries={countriesOfOrigin ?? []} />
          {amount ? (
            <Text type="body-sm-regular" accessible={false}>
              {amount}
            </Text>
          ) : null}
        </View>
        {/* Outside the element above, whose spoken text leaves them out. */}
        {showAllergens && allergens?.length ? <IngredientAllergens allergens={allergens} /> : null}
      </View>
    </View>
  );
};

const Origin = ({ countries }: { countries: readonly string[] }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('recipe-detail');
  // One 'UNSPECIFIED' hides the whole line, even beside a real country: ['Spain', 'UNSPECIFIED']
  // shows nothing.
  if (!countries.length || countries.includes('UNSPECIFIED')) return null;

  return (
    <View style={styles.row}>
      <Text accessible={false}>{`${translateRaw('recipe-detail.origin')}:`}</Text>
      {countries.map((country) => (
        <TagStatic key={country} size="xs" fontWeight="bold">
          {country}
        </TagStatic>
      ))}
    </View>
  );
};
