/*
 * Builds the collapsible sections of an add-on from the product in the surrounding data provider.
 * Each section is shown only if its own data passes shouldShowSection. Whether the add-on is ready
 * to eat changes the result: instructions can appear only then, while allergens and serving sizes
 * are switched on only for the others.
 */
import { RenderSanitizedHTML } from '@app/rich-text/RenderSanitizedHTML';
import { useData } from '../data/DataProvider';
import { Ingredients } from '../sections/Ingredients';
import { Nutrition } from '../sections/Nutrition';
import { SectionAccordion, shouldShowSection, useSectionHeadlines } from '../sections/SectionAccordion';
import { Utensils } from '../sections/Utensils';

/** The lists of an add-on. */
export const PairingAccordion = ({ isReadyToEat }: { isReadyToEat: boolean }) => {
  const { productDetails } = useData();
  const headlines = useSectionHeadlines();
  if (!productDetails) return null;

  const { ingredients, pantryIngredients, nutrition, utensils, cookingSteps } = productDetails.product;
  // Only the first cooking step is used. In all other cases this stays undefined, and that is what
  // the section's check receives.
  const instructions = isReadyToEat ? cookingSteps?.[0]?.instructions : undefined;
  // Shared by both ingredient lists, which differ only in isShipped. The id is that of the product
  // in the provider, not of a variation chosen elsewhere.
  const listLook = {
    selectedCustomization: productDetails.id,
    showIngredientsImages: true,
    showIngredientAllergens: !isReadyToEat,
    showServingSize: !isReadyToEat,
  };

  // The content elements are created for hidden sections too, which is why the instructions need a
  // fallback for undefined.
  return (
    <SectionAccordion
      sections={[
        {
          headline: headlines.ingredients,
          isShown: shouldShowSection(ingredients),
          content: <Ingredients {...listLook} isShipped />,
        },
        {
          headline: headlines.pantryIngredients,
          isShown: shouldShowSection(pantryIngredients),
          content: <Ingredients {...listLook} isShipped={false} />,
        },
        { headline: headlines.nutrition, isShown: shouldShowSection(nutrition), content: <Nutrition /> },
        { headline: headlines.utensils, isShown: shouldShowSection(utensils), content: <Utensils /> },
        {
          headline: headlines.instructions,
          isShown: shouldShowSection(instructions),
          content: <RenderSanitizedHTML source={{ html: instructions ?? '' }} />,
        },
      ]}
    />
  );
};
