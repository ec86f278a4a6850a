import type { IconName } from '@libs/design-system';
import type { Translations } from '@libs/i18n/translations';
import type { QuickInfoItem } from '../getShoppableProductQuickInfo';
import { getDurationText } from './getDurationText';

/** The icon of each fact, and the one that praises the product for it. The text beside it says what it is. */
const icons: Record<QuickInfoItem['type'], { icon: IconName; highlighted?: IconName }> = {
  calories: { icon: 'FlameFilled16', highlighted: 'FlameMagicFilled16' },
  protein: { icon: 'MuscleProteinFilled16', highlighted: 'MuscleSparkleFilled16' },
  prepTime: { icon: 'WhiskFilled16', highlighted: 'WhiskFastFilled16' },
  totalTime: { icon: 'ClockFilled16', highlighted: 'ClockFastFilled16' },
  servings: { icon: 'ProfileFilled24' },
};

export const getQuickInfoIcon = ({ type, highlight }: QuickInfoItem) => {
  const { icon, highlighted } = icons[type];
  return highlight && highlighted ? { icon: highlighted, isHighlighted: true } : { icon, isHighlighted: false };
};

export const getQuickInfoText = (item: QuickInfoItem, translations: Translations): string => {
  const { translateRaw } = translations;
  switch (item.type) {
    case 'totalTime':
    case 'prepTime':
      return getDurationText(item.value, translations);
    case 'calories':
      return `${item.value} ${translateRaw('features.ProductCard.info.calories')}`;
    case 'protein': {
      const grams = translateRaw('features.ProductCard.info.grams', { amount: item.value });
      return `${grams} ${translateRaw('features.ProductCard.info.protein.largecard')}`;
    }
    case 'servings':
      return `${item.value} ${translateRaw('features.ProductCard.quick-info.servings')}`;
  }
};
