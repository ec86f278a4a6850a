import { type Article, articles } from './articles';
import { listVariations } from './customizations';
import { type Meal, rotation, staples } from './meals';

const meals = [...staples, ...rotation];

const catalogue = new Map<string, Meal | Article>(
  [...meals, ...meals.flatMap((meal) => listVariations(meal).map((variation) => variation.meal)), ...articles].map(
    (product) => [product.id, product],
  ),
);

/** A meal or article by its own id, whether or not a menu offers it. */
export const findProduct = (id: string) => catalogue.get(id);
