import type { ShoppableProductCardFragment } from '@graphql';

export type ProductCardSize = 'large' | 'small';

/** What a list may be asked to do. Cards change the box by themselves, and send only "CARD_CLICKED". */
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
      /** Skipped: the box doesn't come that week, and the card is only to be looked at. */
      variant: 'EDIT' | 'SKIPPED';
      size: ProductCardSize;
      data: ShoppableProductCardFragment;
      handleAction: (action: CardAction) => void;
    }
  | { variant: 'LOADING'; size: ProductCardSize; animate?: boolean };

/** What the cards of a product take, whatever the size and whether the box comes. */
export type ProductCardProps = Omit<Extract<ProductCardData, { variant: 'EDIT' | 'SKIPPED' }>, 'variant'>;

/** What tells them how prices are shown. */
export interface BrandProps {
  isReadyToEat: boolean;
  /** Shows the price of the whole line also where brand and product ask for that of a serving. */
  showTotalPrice?: boolean;
}
