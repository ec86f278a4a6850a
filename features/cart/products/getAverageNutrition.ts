import type { EnrichedProductItem } from '../data/EnrichedProductItem';

type Item = Pick<EnrichedProductItem, 'product' | 'selection'>;

/** How much of a nutrient a chosen meal has on average. Meals that don't tell it are left out. */
const getAverage = (items: readonly Item[], nutrient: string) => {
  let sum = 0;
  let count = 0;
  for (const { product, selection } of items) {
    const quantity = selection?.quantity ?? 0;
    for (const { type, amount } of product.product.nutrition ?? []) {
      if (type !== nutrient) continue;
      sum += Number(amount) * quantity;
      count += quantity;
    }
  }
  return count > 0 ? Math.round(sum / count) : 0;
};

export const getAverageNutrition = (items: readonly Item[]) => ({
  averageCalories: getAverage(items, 'CALORIES'),
  averageCarbs: getAverage(items, 'CARBOHYDRATES'),
  averageProtein: getAverage(items, 'PROTEIN'),
});
