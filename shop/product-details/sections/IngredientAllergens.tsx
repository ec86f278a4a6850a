/*
 * Splits the allergens of an ingredient into those it contains and those it may hold traces of,
 * and puts each list of names into a translated HTML sentence. The separator and the second
 * sentence appear only if at least one allergen is marked as a trace.
 */
import { RenderSanitizedHTML } from '@app/rich-text/RenderSanitizedHTML';
import type { IngredientFragment } from '@graphql';
import { Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { stylesConfig } from './Ingredients.styles';

type Allergens = NonNullable<IngredientFragment['allergens']>;

/**
 * Joins the names of one kind and skips entries without a name. For milk (tracesOf false) and nuts
 * (tracesOf true), false gives "milk" and true gives "nuts". The comparison is strict, so an entry
 * whose tracesOf is null would be in neither list.
 */
const listNames = (allergens: Allergens, areTraces: boolean) =>
  allergens
    .filter(({ name, tracesOf }) => name && tracesOf === areTraces)
    .map(({ name }) => name)
    .join(', ');

/** What an ingredient contains, and what it may contain. */
export const IngredientAllergens = ({ allergens }: { allergens: Allergens }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('recipe-detail');
  const contained = { allergens: ` ${listNames(allergens, false)}` };
  const traces = { allergens: ` ${listNames(allergens, true)}` };

  return (
    <View style={styles.row}>
      <RenderSanitizedHTML
        style={styles.allergens}
        source={{ html: translateRaw('recipe-detail.contains', contained) }}
      />
      {allergens.some(({ tracesOf }) => tracesOf) && (
        <>
          <Text accessible={false}>{translateRaw('recipe-detail.allergen.seperator')}</Text>
          <RenderSanitizedHTML
            style={styles.allergens}
            source={{ html: translateRaw('recipe-detail.may-be-present', traces) }}
          />
        </>
      )}
    </View>
  );
};
