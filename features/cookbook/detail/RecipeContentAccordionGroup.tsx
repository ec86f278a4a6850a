import { Accordion, Icon, InlineMessage, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Image, View } from 'react-native';
import type { Ingredient, Step } from '../data/recipeSchemas';
import { stylesConfig } from './RecipeContent.styles';

/** Shows the quantity only when there is a unit, too. */
const RecipeIngredientListItem = ({ ingredient }: { ingredient: Ingredient }) => {
  const styles = useVantileStyles(stylesConfig);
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

const NUMBER_SIZE = 24;

/** Shows the step's own number, which need not be its place in the list. */
const RecipeCookingStepItem = ({ cookingStep }: { cookingStep: Step }) => {
  const styles = useVantileStyles(stylesConfig);
  const size = NUMBER_SIZE * useFontScale();
  return (
    <View style={[styles.row, styles.step]}>
      <View style={[styles.stepNumber, { minWidth: size, height: size }]}>
        <Text style={styles.stepNumberText}>{cookingStep.index}</Text>
      </View>
      <Text style={styles.text}>{cookingStep.instructions}</Text>
    </View>
  );
};

interface Props {
  ingredients: Ingredient[];
  steps: Step[];
}

const BOTH = [0, 1];

const Missing = ({ children }: { children: string }) => (
  <InlineMessage variant="negative" hideCloseButton asset={<Icon icon="TriangleExclamationMarkFilled24" />}>
    {children}
  </InlineMessage>
);

/** The ingredients and the cooking steps, both open at first. */
export const RecipeContentAccordionGroup = ({ ingredients, steps }: Props) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <Accordion.Group expansionMode="multiple" initialExpandedIndices={BOTH}>
      <Accordion
        chevronPlacement="right"
        testID="ingredients"
        headline={translateRaw('social-recipe-bridge.screen.recipe-detail.ingredients.headline')}
      >
        {ingredients.map((ingredient, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: ingredients have nothing but their place.
          <RecipeIngredientListItem key={index} ingredient={ingredient} />
        ))}
        {ingredients.length === 0 && (
          <Missing>{translateRaw('social-recipe-bridge.screen.recipe-detail.ingredients.error')}</Missing>
        )}
      </Accordion>
      <Accordion
        chevronPlacement="right"
        testID="cooking-steps"
        headline={translateRaw('social-recipe-bridge.screen.recipe-detail.steps.headline').trim()}
      >
        {steps.map((step, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two steps may carry the same number.
          <RecipeCookingStepItem key={index} cookingStep={step} />
        ))}
        {steps.length === 0 && (
          <Missing>{translateRaw('social-recipe-bridge.screen.recipe-detail.steps.error')}</Missing>
        )}
      </Accordion>
    </Accordion.Group>
  );
};
