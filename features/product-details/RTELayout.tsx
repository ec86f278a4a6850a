/*
 * Arranges the ready-to-eat version of the product body inside the shared frame: description,
 * customization, allergens, then the accordion. The props split into the scroll offset for the
 * frame, the view-only switch, and 'choice', which holds the selection with its setters.
 * Customization gets all of 'choice' and is left out when viewing only; the accordion needs just
 * the selected customization.
 */
import { Customization } from '@shop/product-details/customization/Customization';
import { AllergenComponent } from '@shop/product-details/sections/AllergenComponent';
import { Description } from '@shop/product-details/sections/Description';
import { View } from 'react-native';
import { InfoAccordion, InfoAccordionSection } from './InfoAccordion';
import { LayoutFrame, type LayoutProps } from './LayoutFrame';

/**
 * The array in the layout below sets which accordion sections are requested.
 */
const { NUTRITION, INGREDIENTS, COOKING_STEPS } = InfoAccordionSection;

/** For meals that only need heating. */
export const RTELayout = ({ scrollOffset, viewOnly, ...choice }: LayoutProps) => (
  <LayoutFrame
    scrollOffset={scrollOffset}
    sections={['protein', 'calories', 'carbohydrates']}
    showSustainability={false}
  >
    <Description showHeadline={false} />
    {!viewOnly && <Customization {...choice} showSustainability={false} showServingSize={false} />}
    <AllergenComponent showDisclaimer />
    <View>
      <InfoAccordion
        sections={[NUTRITION, INGREDIENTS, COOKING_STEPS]}
        selectedCustomization={choice.selectedCustomization}
        showPantryIngredients={false}
        showIngredientsImages={false}
        showIngredientAllergens={false}
        showServingSize={false}
      />
    </View>
  </LayoutFrame>
);
