import { Nutrient } from '@graphql';
import type { ShownProduct } from '../data/ShownProduct';

export type QuickInfoSection = 'totalTime' | 'calories' | 'protein' | 'pricePerVolume' | 'difficulty' | 'carbohydrates';

const MAX_SECTIONS = 4;

export const findNutrient = ({ product }: ShownProduct, nutrient: Nutrient) =>
  product.nutrition?.find(({ type }) => type === nutrient);

export const getPricePerVolume = ({ price }: ShownProduct) =>
  price && 'pricePerVolume' in price ? price.pricePerVolume : undefined;

const hasSection = (shown: ShownProduct, section: QuickInfoSection, isReadyToEat: boolean): boolean => {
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

/** The first four facts that the product has, in the order asked for. One that then stays empty keeps its place. */
export const selectQuickInfo = (shown: ShownProduct, sections: readonly QuickInfoSection[], isReadyToEat: boolean) =>
  sections.filter((section) => hasSection(shown, section, isReadyToEat)).slice(0, MAX_SECTIONS);
