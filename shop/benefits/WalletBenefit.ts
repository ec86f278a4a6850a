import type { Budget } from '@libs/network/data/wallet/types';

/** What a customer gets cheaper or free in one delivery week. */
export interface WalletBenefit {
  id: string;
  /** 20 is 20 %, or 20.00 in the market's currency. */
  value?: number;
  valueType?: Budget['type'];
  /** "mealbox", "addons", "freeAddons", "premiumSurcharge" or "externalProduct" today. */
  applicableTo: string;
  campaignType?: string;
  /** The kind of promise that it belongs to, such as "subscription". */
  type: string;
  voucherCode: string | null;
  expirationDateTime: string | null;
  /** Such as "loyalty" or "referral". */
  source: string;
  /** The customer may choose another benefit in its place. */
  isSwappable: boolean;
  /** Discounts on the box apply by themselves; the others wait for a product. */
  isApplied: boolean;
  isUsed: boolean;
  isUnlimited: boolean;
  /** The box that it makes cheaper is also delivered free of charge. */
  hasFreeShipping: boolean;
}
