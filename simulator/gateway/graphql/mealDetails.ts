/*
 * Builds the cooking side of a meal: ingredients with amounts per number of servings, pantry
 * items, steps and utensils. Ingredients and pantry items pass through the same description, which
 * makes ids and picture paths from slugs of their names. The steps are texts filled in with the
 * meal's foods by position.
 */
import { type Allergen, type Food, foods, pantry } from '../menu/foods';
import type { Meal } from '../menu/meals';
import { toSlug } from '../menu/meals';
import { pictureUrl } from '../pictures/pictures';

const fractions: Record<string, string> = { '0.25': '¼', '0.33': '⅓', '0.5': '½', '0.66': '⅔', '0.75': '¾' };

/**
 * Writes 1.5 as "1½", 0.25 as "¼" and 2 as "2". A rest without a sign of its own is rounded to one
 * decimal, so 1.2 stays "1.2".
 */
export const writeAmount = (amount: number) => {
  const whole = Math.floor(amount);
  // Rounding to two decimals makes the rest match a key despite floating-point noise: 0.333
  // becomes "0.33" and finds "⅓".
  const rest = fractions[String(Math.round((amount - whole) * 100) / 100)];
  if (!rest) return String(Math.round(amount * 10) / 10);
  return whole ? `${whole}${rest}` : rest;
};

export const unitNames: Record<string, string> = { ounce: 'oz', tablespoon: 'tbsp', teaspoon: 'tsp' };

export const describeAllergen = (name: Allergen) => ({ id: toSlug(name), name, tracesOf: false });

/**
 * Amounts are held per serving: 0.25 gives "½" for two and "1" for four. An amount of 0 has no
 * yields at all, which gives null instead of a list of zeros. Units without a short form are
 * written as they are.
 */
const describeIngredient = ({ name, amount, unit, allergens }: Food, origin: string) => ({
  id: toSlug(name),
  name,
  image: pictureUrl(origin, `ingredients/${toSlug(name)}`),
  allergens: allergens.map(describeAllergen),
  yields: amount
    ? [2, 4].map((servings) => ({
        amount: amount * servings,
        displayAmount: `${writeAmount(amount * servings)} ${unitNames[unit] ?? unit}`,
        servings,
        unit,
      }))
    : null,
  countriesOfOrigin: allergens.includes('Fish') ? ['Norway'] : null,
});

export const describeIngredients = ({ foods: names }: Meal, origin: string) =>
  names.map((name) => describeIngredient(foods[name], origin));

export const describePantry = (origin: string) => pantry.map((food) => describeIngredient(food, origin));

const listSteps = ({ foods: names, headline }: Meal): [caption: string, instructions: string][] => {
  // The order of a meal's foods matters here: main, side, vegetable, then whatever goes into the
  // sauce. A meal with fewer foods gets empty names in the text, not "undefined".
  const [main = '', side = '', vegetable = '', ...rest] = names.map((name) => foods[name].name.toLowerCase());
  return [
    [
      'Prep',
      `<p>Wash and dry all produce. Cut the <strong>${vegetable}</strong> into bite-sized pieces and get the <strong>${rest.join(', ')}</strong> ready.</p>`,
    ],
    ['Cook the base', `<p>Cook the <strong>${side}</strong> until tender, then keep it warm under a lid.</p>`],
    [
      'Add color',
      `<p>Heat a drizzle of <strong>oil</strong> in a large pan. Cook the <strong>${vegetable}</strong> until browned and tender, 6 to 8 minutes.</p>`,
    ],
    [
      'Cook the main',
      `<p>Season the <strong>${main}</strong> with salt and pepper. Cook over medium-high heat until browned and cooked through.</p>`,
    ],
    ['Make the sauce', `<p>Lower the heat and stir in the <strong>${rest.join(', ')}</strong>. Season to taste.</p>`],
    ['Finish & serve', `<p>Divide everything between plates and serve ${headline.replace('with ', 'with the ')}.</p>`],
  ];
};

export const describeSteps = (meal: Meal, isReadyToEat: boolean, origin: string) => {
  const steps: [string, string][] = isReadyToEat
    ? [['Heat', '<p>Pierce the film, heat for 3 minutes and let it rest for one. Enjoy!</p>']]
    : listSteps(meal);
  // Steps count from 1, in the index as well as in the picture path: the first step of a meal uses
  // steps/<id>-1.
  return steps.map(([caption, instructions], index) => ({
    index: index + 1,
    caption,
    instructions,
    images: pictureUrl(origin, `steps/${meal.id}-${index + 1}`),
  }));
};

export const utensils = ['Large Pan', 'Medium Pot', 'Small Bowl', 'Strainer'].map((name) => ({
  id: toSlug(name),
  name,
}));
