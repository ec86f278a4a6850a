import type { ShoppableProductCardFragment } from '@graphql';
import type { Translations } from '@libs/i18n/translations';

export interface CustomizationLegacyNudge {
  text: string;
  isHighlighted: boolean;
  showCustomizedIcon: boolean;
}

/** What a card says of its ways to be customised; nothing for a product that has none. */
export const getCustomizationLegacyNudge = (
  customization: ShoppableProductCardFragment['customization'],
  isSelected: boolean,
  { translateRaw }: Translations,
): CustomizationLegacyNudge | undefined => {
  if (!customization?.group?.variations?.length) return undefined;
  if (customization.isDefault) {
    return { text: customization.group.headline ?? '', isHighlighted: false, showCustomizedIcon: false };
  }
  const ingredientName = customization.ingredient?.name;
  return {
    text: ingredientName ? translateRaw('features.ProductCard.swapped.nudge', { ingredientName }) : '',
    isHighlighted: isSelected,
    showCustomizedIcon: true,
  };
};
