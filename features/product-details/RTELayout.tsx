import { useVantileStyles } from '@libs/design-system';
import { Customization } from '@shop/product-details/customization/Customization';
import { AllergenComponent, Description, Headline, Name, QuickInfo, Tags } from '@shop/product-details/sections';
import { View } from 'react-native';
import { DetailsSkeleton } from './DetailsSkeleton';
import { InfoAccordion, InfoAccordionSection } from './InfoAccordion';
import type { LayoutProps } from './LayoutProps';
import { stylesConfig } from './layouts.styles';
import { Spotlight } from './Spotlight';

const { NUTRITION, INGREDIENTS, COOKING_STEPS } = InfoAccordionSection;

/** For meals that only need heating. */
export const RTELayout = ({ scrollOffset, isPreview, ...choice }: LayoutProps) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <>
      <Spotlight scrollOffset={scrollOffset} />
      <View style={styles.content}>
        <View style={styles.title}>
          <Name />
          <Headline />
        </View>
        <QuickInfo sections={['protein', 'calories', 'carbohydrates']} />
        <Tags showSustainability={false} />
        {isPreview ? <DetailsSkeleton /> : <Details {...choice} />}
      </View>
    </>
  );
};

const Details = ({ viewOnly, ...choice }: Omit<LayoutProps, 'scrollOffset' | 'isPreview'>) => (
  <>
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
  </>
);
