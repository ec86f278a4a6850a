import type { IconName } from '@libs/design-system';
import type { Translations } from '@libs/i18n/translations';
import type { QuickInfoItem } from '../getShoppableProductQuickInfo';
import { getDurationText } from './getDurationText';

interface IconLook {
  icon: IconName;
  altKey: string;
}

/** The icon of each fact, and the one that praises the product for it. */
const icons: Record<QuickInfoItem['type'], IconLook & { highlighted?: IconLook }> = {
  calories: {
    icon: 'FlameFilled16',
    altKey: 'features.ProductCard.icons.calories',
    highlighted: { icon: 'FlameMagicFilled16', altKey: 'features.ProductCard.icons.calorie-smart' },
  },
  protein: {
    icon: 'MuscleProteinFilled16',
    altKey: 'features.ProductCard.icons.protein',
    highlighted: { icon: 'MuscleSparkleFilled16', altKey: 'features.ProductCard.icons.protein' },
  },
  prepTime: {
    icon: 'WhiskFilled16',
    altKey: 'features.ProductCard.icons.quick-prep-time',
    highlighted: { icon: 'WhiskFastFilled16', altKey: 'features.ProductCard.icons.quick-prep-time' },
  },
  totalTime: {
    icon: 'ClockFilled16',
    altKey: 'features.ProductCard.total-time',
    highlighted: { icon: 'ClockFastFilled16', altKey: 'features.ProductCard.total-time' },
  },
  servings: { icon: 'ProfileFilled24', altKey: 'features.ProductCard.icons.servings' },
};

export const getQuickInfoIcon = ({ type, highlight }: QuickInfoItem) => {
  const { highlighted, ...plain } = icons[type];
  return highlight && highlighted ? { ...highlighted, isHighlighted: true } : { ...plain, isHighlighted: false };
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
