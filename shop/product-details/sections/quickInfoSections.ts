import { Nutrient, type ShoppableProductDetailsFragment } from '@graphql';

export type QuickInfoSection = 'totalTime' | 'calories' | 'protein' | 'pricePerVolume' | 'difficulty' | 'carbohydrates';

const MAX_SECTIONS = 4;

export const findNutrient = ({ product }: ShoppableProductDetailsFragment, nutrient: Nutrient) =>
  product.nutrition?.find(({ type }) => type === nutrient);

export const getPricePerVolume = ({ price }: ShoppableProductDetailsFragment) =>
  price && 'pricePerVolume' in price ? price.pricePerVolume : undefined;

const hasSection = (
  shown: ShoppableProductDetailsFragment,
  section: QuickInfoSection,
  isReadyToEat: boolean,
): boolean => {
  const { difficulty, totalTime } = shown.product;
  switch (section) {
    case 'calories':
      return Boolean(findNutrient(shown, Nutrient.Calories)?.amount);
    case 'protein':
      return Boolean(findNutrient(shown, Nutrient.Protein)?.amount);
    case 'carbohydrates':
      return Boolean(findNutrient(shown, Nutrient.Carbohydrates)?.amount);
    case 'difficulty':
      return Boolean(difficulty);
    case 'totalTime':
      // One minute is how the server says that there is nothing to cook.
      return !isReadyToEat && ((totalTime?.hours ?? 0) > 0 || (totalTime?.minutes ?? 0) > 1);
    case 'pricePerVolume':
      return getPricePerVolume(shown) !== undefined;
  }
};

/** The first four facts that the product has, in the order asked for. */
export const selectQuickInfo = (
  shown: ShoppableProductDetailsFragment,
  sections: readonly QuickInfoSection[],
  isReadyToEat: boolean,
) => sections.filter((section) => hasSection(shown, section, isReadyToEat)).slice(0, MAX_SECTIONS);
