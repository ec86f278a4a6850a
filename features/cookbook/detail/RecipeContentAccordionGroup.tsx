import { Accordion, Icon, InlineMessage } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { Ingredient, Step } from '../data/recipeSchemas';
import { RecipeCookingStepItem } from './RecipeCookingStepItem';
import { RecipeIngredientListItem } from './RecipeIngredientListItem';

interface Props {
  ingredients: Ingredient[];
  steps: Step[];
}

const BOTH = [0, 1];
const INCOMPLETE = "We couldn't find all the recipe's information.";

const Missing = ({ children }: { children: string }) => (
  <InlineMessage variant="negative" hideCloseButton asset={<Icon icon="TriangleExclamationMarkFilled24" />}>
    {children}
  </InlineMessage>
);

/** What a customer needs, and what to do with it. */
export const RecipeContentAccordionGroup = ({ ingredients, steps }: Props) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <Accordion.Group expansionMode="multiple" initialExpandedIndices={BOTH}>
      <Accordion
        chevronPlacement="right"
        testID="ingredients"
        headline={translateRaw(
          'social-recipe-bridge.screen.recipe-detail.ingredients.headline',
          undefined,
          'Ingredients',
        )}
      >
        {ingredients.map((ingredient, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: ingredients have nothing but their place.
          <RecipeIngredientListItem key={index} ingredient={ingredient} />
        ))}
        {ingredients.length === 0 && (
          <Missing>
            {translateRaw('social-recipe-bridge.screen.recipe-detail.ingredients.error', undefined, INCOMPLETE)}
          </Missing>
        )}
      </Accordion>
      <Accordion
        chevronPlacement="right"
        testID="cooking-steps"
        headline={translateRaw(
          'social-recipe-bridge.screen.recipe-detail.steps.headline',
          undefined,
          'Cooking Steps',
        ).trim()}
      >
        {steps.map((step, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two steps may carry the same number.
          <RecipeCookingStepItem key={index} cookingStep={step} />
        ))}
        {steps.length === 0 && (
          <Missing>
            {translateRaw('social-recipe-bridge.screen.recipe-detail.steps.error', undefined, INCOMPLETE)}
          </Missing>
        )}
      </Accordion>
    </Accordion.Group>
  );
};
