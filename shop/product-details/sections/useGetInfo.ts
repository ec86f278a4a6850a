import { assertNever } from '@app/typing/assertNever';
import { Nutrient, type ShoppableProductDetailsFragment } from '@graphql';
import type { ColorToken, IconName } from '@libs/design-system';
import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { findNutrient, getPricePerVolume, type QuickInfoSection } from './quickInfoSections';

interface Duration {
  hours?: number | null;
  minutes?: number | null;
  seconds?: number | null;
}

/** Writes a duration as "1 h 5 min". */
const useDuration = () => {
  const { translateRaw } = useT9n('recipe-detail');

  return ({ hours, minutes }: Duration): string =>
    [
      hours ? `${hours} ${translateRaw('recipe-detail.preparation-time.hours')}` : '',
      minutes ? `${minutes} ${translateRaw('recipe-detail.preparation-time.minutes')}` : '',
    ]
      .filter(Boolean)
      .join(' ');
};

export interface QuickInfoItem {
  title: string;
  text: string;
  icon?: { icon: IconName; color?: ColorToken };
}

const EASY = 1;

const choose = (isHighlighted: boolean | null | undefined, highlighted: IconName, plain: IconName) =>
  isHighlighted ? { icon: highlighted, color: 'alias.color.brand.foreground.default' as const } : { icon: plain };

/** Returns the title, text and icon of a fact. An add-on has no unit price. */
export const useGetInfo = (shown: ShoppableProductDetailsFragment) => {
  const { translateRaw } = useT9n('recipe-detail');
  const { translateRaw: translateCard } = useT9n('features.ProductCard');
  const { translateRaw: translatePage } = useT9n('productdetailpage');
  const formatCurrency = useFormatCurrency();
  const writeDuration = useDuration();

  return (section: QuickInfoSection): QuickInfoItem | undefined => {
    const { difficulty, totalTime, isTotalTimeHighlighted } = shown.product;
    switch (section) {
      case 'calories': {
        const { amount = 0, isHighlighted } = findNutrient(shown, Nutrient.Calories) ?? {};
        return {
          title: translateRaw('recipe-detail.calories'),
          text: `${amount} ${translateRaw('recipe-detail.info.calories')}`,
          icon: choose(isHighlighted, 'FlameMagicFilled16', 'FlameFilled16'),
        };
      }
      case 'protein': {
        const { amount, isHighlighted } = findNutrient(shown, Nutrient.Protein) ?? {};
        return {
          title: translateRaw('recipe-detail.protein'),
          text: translateCard('features.ProductCard.info.grams', { amount }),
          icon: choose(isHighlighted, 'MuscleSparkleFilled16', 'MuscleProteinFilled16'),
        };
      }
      case 'carbohydrates': {
        const { amount } = findNutrient(shown, Nutrient.Carbohydrates) ?? {};
        return {
          title: translatePage('productdetailpage.carbs.title'),
          text: translatePage('productdetailpage.carbs.value', { amount }),
          icon: { icon: 'BreadSliceFilled16' },
        };
      }
      case 'difficulty':
        return {
          title: translateRaw('recipe-detail.difficulty'),
          text: translateRaw(`recipe-detail.level-number-${difficulty}`),
          icon: choose(difficulty === EASY, 'BarsSignalMagicOutline16', 'BarsSignalOutline16'),
        };
      case 'totalTime':
        return {
          title: translateRaw('recipe-detail.total-time'),
          text: writeDuration(totalTime ?? {}),
          icon: choose(isTotalTimeHighlighted, 'ClockFastFilled16', 'ClockFilled16'),
        };
      case 'pricePerVolume': {
        const { unitAmount, unit } = getPricePerVolume(shown) ?? {};
        if (shown.isAddon || !unitAmount) return undefined;
        return {
          title: translateRaw('recipe-detail.price-per-volume'),
          text: `${formatCurrency(Number(unitAmount))} / ${unit}`,
        };
      }
      default:
        return assertNever(section);
    }
  };
};
