import { Nutrient, type ShoppableProductCardFragment } from '@graphql';
import type { TextType } from '@libs/design-system';

export interface Duration {
  hours?: number | null;
  minutes?: number | null;
}

interface Look {
  textType: TextType;
  highlight?: boolean | null;
}

/** One of the short facts below a product's title. */
export type QuickInfoItem = Look &
  ({ type: 'totalTime' | 'prepTime'; value: Duration } | { type: 'calories' | 'protein' | 'servings'; value: number });

interface Options {
  product: Pick<ShoppableProductCardFragment['product'], 'totalTime' | 'isTotalTimeHighlighted' | 'nutrition'>;
  isAddon: boolean;
  servings?: number;
  textType: TextType;
}

const MAX_ITEMS = 3;

const nutrients: { [Type in Nutrient]?: 'calories' | 'protein' } = {
  [Nutrient.Calories]: 'calories',
  [Nutrient.Protein]: 'protein',
};

export const getShoppableProductQuickInfo = ({ product, isAddon, servings, textType }: Options): QuickInfoItem[] => {
  const { totalTime, isTotalTimeHighlighted, nutrition } = product;
  const items: QuickInfoItem[] = [];
  if (totalTime) items.push({ type: 'totalTime', textType, value: totalTime, highlight: isTotalTimeHighlighted });
  if (!isAddon) {
    for (const { type: nutrient, amount, isHighlighted } of nutrition ?? []) {
      const type = nutrients[nutrient];
      if (type) items.push({ type, textType, value: amount, highlight: isHighlighted });
    }
    if (servings) items.push({ type: 'servings', textType, value: servings });
  }
  return items.slice(0, MAX_ITEMS);
};
