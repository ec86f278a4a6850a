/** What a row of the order summary stands for. Rows of the loyalty breakdown have no type. */
export type PriceType =
  'courses' | 'surcharge' | 'extras' | 'discount' | 'shipping' | 'tax' | 'total' | 'cashCredit' | 'amountDue';

/** One part of a row's label, still to be translated. */
export interface PriceDescription {
  /** A translation key. */
  label: string;
  options?: Record<string, unknown>;
  /** A number to put before the text. */
  count?: number;
  /** Whether the key belongs to the namespace "benefit", not to "cart". */
  isLoyaltyCampaignAddon?: boolean;
}

/** One row of the order summary, in cents. Discounts and credit are positive numbers; the view adds the minus. */
export interface PriceRow {
  type?: PriceType;
  price: number;
  /** The amount before discounts. */
  basePrice?: number;
  descriptions: PriceDescription[];
}

/** Converts an amount of the price service, such as 19.99, to cents. Formatting it for the screen rounds it. */
export const normalize = (amount = 0): number => amount * 100;
