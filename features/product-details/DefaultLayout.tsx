import { useVantileStyles } from '@libs/design-system';
import { Customization } from '@shop/product-details/customization/Customization';
import { useDetailsData } from '@shop/product-details/data/DetailsDataProvider';
import {
  AllergenComponent,
  CookingSteps,
  Description,
  Headline,
  Name,
  QuickInfo,
  Sustainability,
  Tags,
} from '@shop/product-details/sections';
import { shouldShowSection } from '@shop/product-details/sections/shouldShowSection';
import { View } from 'react-native';
import { DetailsSkeleton } from './DetailsSkeleton';
import { InfoAccordion, InfoAccordionSection } from './InfoAccordion';
import type { LayoutProps } from './LayoutProps';
import { stylesConfig } from './layouts.styles';
import { Promotion } from './Promotion';
import { Spotlight } from './Spotlight';

const { INGREDIENTS, NUTRITION, UTENSILS } = InfoAccordionSection;

/** For meals that are cooked at home, and the add-ons of their brands. */
export const DefaultLayout = ({ scrollOffset, isPreview, ...choice }: LayoutProps) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <>
      <Spotlight scrollOffset={scrollOffset} />
      <View style={styles.content}>
        <View style={styles.title}>
          <Name />
          <Headline />
        </View>
        <QuickInfo />
        <Tags showSustainability />
        {isPreview ? <DetailsSkeleton /> : <Details {...choice} />}
      </View>
    </>
  );
};

const Details = ({ viewOnly, ...choice }: Omit<LayoutProps, 'scrollOffset' | 'isPreview'>) => {
  const { id, cookingSteps } = useDetailsData().productDetails?.product ?? {};
  return (
    <>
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
        <CookingSteps recipeId={shouldShowSection(cookingSteps) ? id : undefined} />
      </View>
    </>
  );
};
