import { useT9n } from '@libs/i18n/useT9n';

/** How a screen reader says a price: alone, or with the one it replaces. */
export const useAccessibilityLabel = (price: string, strikethroughPrice: string | undefined, isAddOn: boolean) => {
  const { translateRaw } = useT9n('store');
  if (!strikethroughPrice) return translateRaw('store.meal_card.accessibility.surcharge.price', { price });
  return translateRaw(
    isAddOn
      ? 'store.meal_card.accessibility.addon.promo_label'
      : 'store.meal_card.accessibility.surcharge.price_discounted',
    { 'discounted price': price, 'original price': strikethroughPrice },
  );
};
