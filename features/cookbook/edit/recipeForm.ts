import { createUuid } from '@libs/tracing/uuid';
import type { RecipeUpdate } from '../data/recipeRequests';
import type { ExternalRecipe, Ingredient } from '../data/recipeSchemas';

export interface IngredientRow {
  id: string;
  name: string;
  /** The amount and its unit in one text. */
  quantity: string;
}

/** Has no number of its own: that is its place in the list. */
export interface StepRow {
  id: string;
  instructions: string;
}

/** What a customer can change of a recipe. */
export interface RecipeForm {
  title: string;
  source: string;
  ingredients: IngredientRow[];
  steps: StepRow[];
}

export const generateId = createUuid;

const writeQuantity = ({ quantity, unit }: Ingredient) => [quantity, unit].filter(Boolean).join(' ');

export const createForm = ({ title, url, ingredients, steps }: ExternalRecipe): RecipeForm => ({
  title,
  source: url,
  ingredients: ingredients.map((ingredient) => ({
    id: generateId(),
    name: ingredient.name,
    quantity: writeQuantity(ingredient),
  })),
  steps: steps.map(({ instructions }) => ({ id: generateId(), instructions })),
});

/** Compares texts exactly, and rows by their position. */
export const checkIfChanged = ({ title, source, ingredients, steps }: RecipeForm, recipe: ExternalRecipe): boolean =>
  title !== recipe.title ||
  source !== recipe.url ||
  ingredients.length !== recipe.ingredients.length ||
  steps.length !== recipe.steps.length ||
  recipe.ingredients.some(
    (ingredient, index) =>
      ingredients[index]?.name !== ingredient.name || ingredients[index].quantity !== writeQuantity(ingredient),
  ) ||
  recipe.steps.some(({ instructions }, index) => steps[index]?.instructions !== instructions);

/** Texts go as they were typed; empty ones and empty lists are left out. */
export const createUpdate = (id: string, { title, source, ingredients, steps }: RecipeForm): RecipeUpdate => ({
  id,
  title: title || undefined,
  url: source || undefined,
  ingredients: ingredients.length
    ? ingredients.map(({ name, quantity }) => ({ name, raw_quantity: quantity || undefined }))
    : undefined,
  steps: steps.length ? steps.map(({ instructions }, index) => ({ index: index + 1, instructions })) : undefined,
});
