import { useT9n } from '@libs/i18n/useT9n';

/** What the long lists of a product are called. */
export const useSectionHeadlines = () => {
  const { translateRaw } = useT9n('recipe-detail');
  return {
    ingredients: translateRaw('recipe-detail.ingredients', undefined, 'Ingredients'),
    pantryIngredients: translateRaw(
      'recipe-detail.ingredients.not-included',
      undefined,
      'Not included in your delivery',
    ),
    nutrition: translateRaw('recipe-detail.nutrition-values', undefined, 'Nutrition Values'),
    utensils: translateRaw('recipe-detail.utensils', undefined, 'Utensils'),
    instructions: translateRaw('recipe-detail.instructions', undefined, 'Instructions'),
  };
};
