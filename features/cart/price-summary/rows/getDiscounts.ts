import type { BenefitInfo, CartPriceProduct } from '@libs/network/data/cartPrice';
import { hasCharge } from './chargeRows';
import { normalize, type PriceRow } from './PriceRow';

const FREE_ADDONS_FOR_LIFE = 'freeAddons';
const LOYALTY_SOURCE = 'loyalty';

export const isLoyaltyBenefit = (benefit?: { source: string }) => benefit?.source === LOYALTY_SOURCE;

export const hasLoyaltyBenefit = ({ benefitInfos = [] }: { benefitInfos?: BenefitInfo[] }) =>
  benefitInfos.some(isLoyaltyBenefit);

const isFreeForLife = ({ benefitInfos = [] }: { benefitInfos?: BenefitInfo[] }) =>
  benefitInfos.some(({ applicableTo }) => applicableTo === FREE_ADDONS_FOR_LIFE);

/** A discount that one coupon or benefit gives on several lines of the order. */
export interface DiscountGroup {
  couponCode?: string;
  /** In major units. */
  discount: number;
  benefitInfos: BenefitInfo[];
}

const withoutKnown = (benefits: BenefitInfo[], known: BenefitInfo[]) =>
  benefits.filter(({ benefitID }) => !known.some((each) => each.benefitID === benefitID));

const belongTogether = (group: DiscountGroup, { couponCode, benefitInfos }: DiscountGroup) =>
  (Boolean(couponCode) && group.couponCode === couponCode) ||
  withoutKnown(benefitInfos, group.benefitInfos).length < benefitInfos.length;

/** Groups the discounts on lines with one of these charges. Add-ons that are free for life have a row of their own. */
export const getDiscounts = (products: CartPriceProduct[], reasons: readonly string[]): DiscountGroup[] => {
  const groups: DiscountGroup[] = [];
  for (const product of products) {
    const { couponCode, couponMoneyValue: discount, benefitInfos = [] } = product;
    if (!discount || !hasCharge(product, reasons) || isFreeForLife(product)) continue;
    const entry = { couponCode, discount, benefitInfos };
    const group = groups.find((candidate) => belongTogether(candidate, entry));
    if (!group) {
      groups.push(entry);
      continue;
    }
    group.discount += discount;
    group.benefitInfos = [...group.benefitInfos, ...withoutKnown(benefitInfos, group.benefitInfos)];
  }
  return groups;
};

export const getFreeAddonsForLifeCharges = (products: CartPriceProduct[]): PriceRow[] => {
  const free = products.filter(isFreeForLife);
  if (free.length === 0) return [];
  const price = normalize(free.reduce((sum, { couponMoneyValue = 0 }) => sum + couponMoneyValue, 0));
  return [{ type: 'discount', price, descriptions: [{ label: 'cart.revamp.eos.total.fxfl' }] }];
};
