/*
 * Derives a meal's variations by exchanging its first food and leaving the rest of the recipe
 * alone. listVariations looks that food up in swaps, then builds a copied meal with its own id,
 * name and surcharge for each swap. The menu and the catalogue both call it, so the ids must come
 * out the same each time.
 */
import { type Food, type FoodName, foods } from './foods';
import type { Meal } from './meals';

/** The same recipe with another main ingredient. */
export interface Variation {
  meal: Meal;
  title: string;
  ingredient: Food;
}

interface Swap {
  to: FoodName;
  surcharge: number;
}

const words: Partial<Record<FoodName, string>> = {
  chicken: 'Chicken',
  beef: 'Beef',
  turkey: 'Turkey',
  shrimp: 'Shrimp',
  salmon: 'Salmon',
  cod: 'Cod',
  tofu: 'Tofu',
  steak: 'Steak',
};

/**
 * Order counts: the menu numbers variations 100 + index * 10 + position, so more than ten swaps
 * for one food would run into the next meal's numbers.
 */
const swaps: Partial<Record<FoodName, Swap[]>> = {
  chicken: [
    { to: 'salmon', surcharge: 299 },
    { to: 'shrimp', surcharge: 199 },
    { to: 'tofu', surcharge: 0 },
  ],
  beef: [
    { to: 'turkey', surcharge: 0 },
    { to: 'steak', surcharge: 399 },
  ],
  shrimp: [{ to: 'chicken', surcharge: 0 }],
  cod: [{ to: 'salmon', surcharge: 299 }],
};

/**
 * A chicken meal gives three variations, and its salmon one gets the id suffix "-salmon" and
 * surcharge 299. The swap's surcharge replaces the meal's own, even when it is 0.
 */
export const listVariations = (meal: Meal): Variation[] => {
  const [from, ...others] = meal.foods;
  if (!from) return [];
  return (swaps[from] ?? []).map(({ to, surcharge }) => {
    const word = words[to] ?? '';
    const before = words[from] ?? '';
    return {
      meal: {
        ...meal,
        id: `${meal.id}-${word.toLowerCase()}`,
        name: meal.name.includes(before) ? meal.name.replace(before, word) : `${meal.name} with ${word}`,
        foods: [to, ...others],
        surcharge,
        label: undefined,
      },
      title: `Swap for ${word}`,
      ingredient: foods[to],
    };
  });
};
