import { Customization } from '@shop/product-details/customization/Customization';
import { useData } from '@shop/product-details/data/DataProvider';
import { AllergenComponent } from '@shop/product-details/sections/AllergenComponent';
import { CookingSteps } from '@shop/product-details/sections/CookingSteps';
import { Description } from '@shop/product-details/sections/Description';
import { shouldShowSection } from '@shop/product-details/sections/SectionAccordion';
import { Sustainability } from '@shop/product-details/sections/Sustainability';
import { View } from 'react-native';
import { InfoAccordion, InfoAccordionSection } from './InfoAccordion';
import { LayoutFrame, type LayoutProps } from './LayoutFrame';
import { Promotion } from './Promotion';

const { INGREDIENTS, NUTRITION, UTENSILS } = InfoAccordionSection;

/** For meals that are cooked at home, and the add-ons of their brands. */
export const DefaultLayout = ({ scrollOffset, viewOnly, ...choice }: LayoutProps) => {
  const { isAddon = false, product } = useData().productDetails ?? {};
  // The host knows the steps of every meal. Add-ons such as wine have none.
  const hasInstructions = !isAddon || shouldShowSection(product?.cookingSteps);
  return (
    <LayoutFrame scrollOffset={scrollOffset} showSustainability>
      <Sustainability />
      <Promotion />
      {!viewOnly && <Customization {...choice} showSustainability showServingSize />}
      <Description showHeadline />
      <AllergenComponent showDisclaimer />
      <View>
        <InfoAccordion
          sections={[INGREDIENTS, NUTRITION, UTENSILS]}
          selectedCustomization={choice.selectedCustomization}
          showPantryIngredients
          showIngredientsImages
          showIngredientAllergens
          showServingSize
        />
        <CookingSteps recipeId={hasInstructions ? product?.id : undefined} />
      </View>
    </LayoutFrame>
  );
};
