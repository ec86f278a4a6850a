import { useT9n } from '@libs/i18n/useT9n';

/** What the long lists of a product are called. */
export const useSectionHeadlines = () => {
  const { translateRaw } = useT9n('recipe-detail');
  return {
    ingredients: translateRaw('recipe-detail.ingredients'),
    pantryIngredients: translateRaw('recipe-detail.ingredients.not-included'),
    nutrition: translateRaw('recipe-detail.nutrition-values'),
    utensils: translateRaw('recipe-detail.utensils'),
    instructions: translateRaw('recipe-detail.instructions'),
  };
};
