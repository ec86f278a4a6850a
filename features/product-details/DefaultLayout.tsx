import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import { Customization } from '@shop/product-details/customization/Customization';
import { useDetailsData } from '@shop/product-details/data/DetailsDataProvider';
import { AllergenComponent } from '@shop/product-details/sections/AllergenComponent';
import { CookingSteps } from '@shop/product-details/sections/CookingSteps';
import { Description } from '@shop/product-details/sections/Description';
import { Sustainability } from '@shop/product-details/sections/Sustainability';
import { SustainabilityNudge } from '@shop/product-details/sections/SustainabilityNudge';
import { shouldShowSection } from '@shop/product-details/sections/shouldShowSection';
import { View } from 'react-native';
import { InfoAccordion, InfoAccordionSection } from './InfoAccordion';
import { LayoutFrame } from './LayoutFrame';
import type { LayoutProps } from './LayoutProps';
import { Promotion } from './Promotion';

const { INGREDIENTS, NUTRITION, UTENSILS } = InfoAccordionSection;

/** For meals that are cooked at home, and the add-ons of their brands. */
export const DefaultLayout = ({ scrollOffset, isPreview, viewOnly, ...choice }: LayoutProps) => {
  const { isAddon = false, product } = useDetailsData().productDetails ?? {};
  // The host has those of every meal. A wine has none.
  const hasInstructions = !isAddon || shouldShowSection(product?.cookingSteps);
  // Asked for while the product loads: what explains its score would push away what stands below.
  useFeatureContent(SustainabilityNudge);
  return (
    <LayoutFrame scrollOffset={scrollOffset} isPreview={isPreview} showSustainability>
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
