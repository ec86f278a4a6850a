/** What a row of the order summary stands for; a benefit of the loyalty programme has no type. */
export type PriceType =
  'courses' | 'surcharge' | 'extras' | 'discount' | 'shipping' | 'tax' | 'total' | 'cashCredit' | 'amountDue';

/** One part of a row's label. */
export interface PriceDescription {
  /** The key of its text. */
  label: string;
  options?: Record<string, unknown>;
  /** Stands before the text. */
  count?: number;
  /** Its text stands with those of the benefits. */
  isLoyaltyCampaignAddon?: boolean;
}

/** Amounts are in cents. Discounts and credit are positive: who shows them writes the minus. */
export interface PriceRow {
  type?: PriceType;
  price: number;
  /** The amount before discounts. */
  basePrice?: number;
  descriptions: PriceDescription[];
}

/** The price service answers in major units. Rounded only when it is written. */
export const normalize = (amount = 0): number => amount * 100;
