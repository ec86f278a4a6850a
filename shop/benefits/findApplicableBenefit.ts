import { SCREEN_NAME } from '../analytics/analyticsValues';
import { MARKET_CATEGORY } from '../navigation/storeLinks';
import { FREE_ADDONS_SUBCATEGORY, PREMIUM_CATEGORY } from './navigationMapping';
import type { WalletBenefit } from './WalletBenefit';

/** The subcategory in which a benefit is to be spent. */
type GetSubcategory = (benefit: WalletBenefit) => string | null;

const findInMarket = (
  benefits: readonly WalletBenefit[],
  category: string,
  subcategory?: string,
  getSubcategory?: GetSubcategory,
) => {
  const findFor = (type: string) => benefits.find(({ applicableTo }) => applicableTo === type);
  if (category === 'gourmet-plus') return findFor('premiumSurcharge');
  if (category !== MARKET_CATEGORY) return undefined;
  if (!subcategory) return findFor('addons');
  if (subcategory === FREE_ADDONS_SUBCATEGORY.market) return findFor('freeAddons');
  return benefits.find((benefit) => getSubcategory?.(benefit) === subcategory);
};

const findInStorefront = (benefits: readonly WalletBenefit[], category: string, subcategory?: string) => {
  const findFor = (type: string) => benefits.find(({ applicableTo }) => applicableTo === type);
  if (category === PREMIUM_CATEGORY) return findFor('premiumSurcharge');
  if (category !== MARKET_CATEGORY) return undefined;
  return findFor(subcategory === FREE_ADDONS_SUBCATEGORY.storefront ? 'freeAddons' : 'addons');
};

/** The benefit that fits what the customer is looking at; the first in the wallet's order. */
export const findApplicableBenefit = (
  benefits: readonly WalletBenefit[],
  category: string,
  screenName: string,
  subcategory?: string | null,
  getSubcategory?: GetSubcategory,
): WalletBenefit | undefined => {
  if (screenName === SCREEN_NAME.UPSELL) {
    return findInMarket(benefits, category, subcategory ?? undefined, getSubcategory);
  }
  return screenName === SCREEN_NAME.STORE ? findInStorefront(benefits, category, subcategory ?? undefined) : undefined;
};
