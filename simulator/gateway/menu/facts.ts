/*
 * Works out the nutrition, allergens and diet keys that filters and sorting read from a menu
 * entry. Meals are added up from their foods plus the pantry, while articles, which state only
 * calories and allergens, get estimates in the same shape.
 */
import type { Article } from './articles';
import { type Allergen, type Food, foods, type ProteinGroup, pantry } from './foods';
import type { Meal } from './meals';

export interface Facts {
  calories: number;
  protein: number;
  carbohydrates: number;
  fat: number;
  allergens: Allergen[];
  group?: ProteinGroup;
  /** The keys of the diet filter that it fits. */
  diets: Diet[];
}

export type Diet = 'vegetarian' | 'high-protein' | 'calorie-smart' | 'quick';

const sum = (of: Food[], nutrient: 'calories' | 'protein' | 'carbohydrates' | 'fat') =>
  of.reduce((total, food) => total + food[nutrient], 0);

export const getMealFacts = ({ foods: names, minutes }: Meal): Facts => {
  const ingredients = names.map((name): Food => foods[name]);
  const all = [...ingredients, ...pantry];
  const calories = Math.round(sum(all, 'calories') / 10) * 10;
  const protein = sum(all, 'protein');
  // The first food alone decides the group, so a meal's main ingredient must lead its list.
  const group = ingredients[0]?.group;
  // Calories are compared after rounding: 704 becomes 700 and still counts as calorie-smart. The
  // shellfish check keeps tofu with curryPaste from being vegetarian.
  const diets: [Diet, boolean][] = [
    ['vegetarian', group === 'plant-based' && !ingredients.some(({ allergens }) => allergens.includes('Shellfish'))],
    ['high-protein', protein >= 35],
    ['calorie-smart', calories <= 700],
    ['quick', minutes <= 25],
  ];
  return {
    calories,
    protein,
    carbohydrates: sum(all, 'carbohydrates'),
    fat: sum(all, 'fat'),
    allergens: [...new Set(ingredients.flatMap(({ allergens }) => allergens))],
    group,
    diets: diets.filter(([, fits]) => fits).map(([diet]) => diet),
  };
};

/**
 * An article of 240 calories gets protein 8, carbohydrates 30 and fat 10. Without group or diets,
 * it fails any choice of main protein or diet.
 */
export const getArticleFacts = ({ calories, allergens }: Article): Facts => ({
  calories,
  protein: Math.round(calories / 30),
  carbohydrates: Math.round(calories / 8),
  fat: Math.round(calories / 25),
  allergens,
  diets: [],
});
