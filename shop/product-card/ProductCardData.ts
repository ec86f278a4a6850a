import type { ShoppableProductCardFragment } from '@graphql';

export type ProductCardSize = 'large' | 'small';

/** What a card can report to its list. Cards change the box themselves, so they only send "CARD_CLICKED". */
export type CardAction =
  | { type: 'ADD'; productId: string; isAlcoholic: boolean }
  | { type: 'INCREASE_QUANTITY' | 'DECREASE_QUANTITY'; productId: string }
  | {
      type: 'CARD_CLICKED';
      productId: string;
      /** Where the card stands in its list, from 1. */
      position?: number;
      widgetSource?: string;
    };

export type ProductCardData =
  | {
      /** "SKIPPED" is for a week whose delivery is skipped: its products can't be added. */
      variant: 'EDIT' | 'SKIPPED';
      size: ProductCardSize;
      data: ShoppableProductCardFragment;
      handleAction: (action: CardAction) => void;
    }
  | { variant: 'LOADING'; size: ProductCardSize; animate?: boolean };

/** What editable and skipped cards have in common. */
export type ProductCardProps = Omit<Extract<ProductCardData, { variant: 'EDIT' | 'SKIPPED' }>, 'variant'>;

/** What decides how a card shows its price. */
export interface BrandProps {
  isReadyToEat: boolean;
  /** Overrides the rule of `getShowTotalPrice`. The preview of card variants has a switch for it. */
  showTotalPrice?: boolean;
}
