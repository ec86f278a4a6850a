import { RenderSanitizedHTML } from '@app/rich-text/RenderSanitizedHTML';
import { Text, useVantileStyles } from '@libs/design-system';
import { useData } from '@shop/product-details/data/DataProvider';
import { Ingredients } from '@shop/product-details/sections/Ingredients';
import { Nutrition } from '@shop/product-details/sections/Nutrition';
import {
  SectionAccordion,
  shouldShowSection,
  useSectionHeadlines,
} from '@shop/product-details/sections/SectionAccordion';
import { Utensils } from '@shop/product-details/sections/Utensils';
import { useRecipePreviewTracking } from '@shop/product-details/sections/useRecipePreviewTracking';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { stylesConfig } from './layouts.styles';

export enum InfoAccordionSection {
  INGREDIENTS = 'INGREDIENTS',
  NUTRITION = 'NUTRITION',
  UTENSILS = 'UTENSILS',
  COOKING_STEPS = 'COOKING_STEPS',
}

interface Props extends Omit<ComponentProps<typeof Ingredients>, 'isShipped'> {
  /** In the order in which they are shown; the first one that has content is open. */
  sections: readonly InfoAccordionSection[];
  showPantryIngredients: boolean;
}

/** The long lists of a product. The customer's opening and closing is reported. */
export const InfoAccordion = ({ sections, showPantryIngredients, ...listLook }: Props) => {
  const { productDetails } = useData();
  const { trackToggleSection } = useRecipePreviewTracking();
  const styles = useVantileStyles(stylesConfig);
  const headlines = useSectionHeadlines();
  if (!productDetails) return null;

  const { ingredients, pantryIngredients, nutrition, utensils, cookingSteps } = productDetails.product;
  const instructions = cookingSteps?.[0]?.instructions;
  const contents = {
    [InfoAccordionSection.INGREDIENTS]: {
      headline: headlines.ingredients,
      isShown: shouldShowSection(ingredients),
      content: (
        <View style={styles.lists}>
          <Ingredients {...listLook} isShipped />
          {showPantryIngredients && shouldShowSection(pantryIngredients) && (
            <>
              <Text type="headline-sm">{headlines.pantryIngredients}</Text>
              <Ingredients {...listLook} isShipped={false} />
            </>
          )}
        </View>
      ),
    },
    [InfoAccordionSection.NUTRITION]: {
      headline: headlines.nutrition,
      isShown: shouldShowSection(nutrition),
      content: <Nutrition />,
    },
    [InfoAccordionSection.UTENSILS]: {
      headline: headlines.utensils,
      isShown: shouldShowSection(utensils),
      content: <Utensils />,
    },
    [InfoAccordionSection.COOKING_STEPS]: {
      headline: headlines.instructions,
      isShown: shouldShowSection(instructions),
      content: <RenderSanitizedHTML source={{ html: instructions ?? '' }} />,
    },
  };

  return (
    <SectionAccordion
      sections={sections.map((section) => contents[section])}
      initialExpandedIndex={0}
      onToggle={trackToggleSection}
    />
  );
};
