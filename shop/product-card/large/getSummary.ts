import type { Translations } from '@libs/i18n/translations';

interface Options {
  isAddon: boolean;
  totalServings: number;
  totalPrice: number;
  isPerServing: boolean;
  formatCurrency: (amount: number) => string;
}

/** What stands below the number in the box: servings and surcharge of a meal, the price of everything else. */
export const getSummary = (
  { isAddon, totalServings, totalPrice, isPerServing, formatCurrency }: Options,
  { translateRaw }: Translations,
): string => {
  const price = totalPrice > 0 ? formatCurrency(totalPrice) : '';
  if (isAddon) return price;
  const servings = `${totalServings} ${translateRaw('features.ProductCard.multiple-up.servings')}`;
  if (!price) return servings;
  if (!isPerServing) return `${servings} + ${price}`;
  return `${servings}  ${translateRaw('features.ProductCard.price-per-serving', { price })}`;
};
