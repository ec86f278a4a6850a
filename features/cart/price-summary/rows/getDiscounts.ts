import type { BenefitInfo, CartPriceProduct } from '@libs/network/data/cartPrice';
import { isFoodBasedReward } from '@shop/benefits/campaigns';
import { hasCharge } from './chargeRows';
import { normalize, type PriceDescription, type PriceRow } from './PriceRow';

const FREE_ADDONS_FOR_LIFE = 'freeAddons';
const LOYALTY_SOURCE = 'loyalty';

export const isLoyaltyBenefit = (benefit?: { source: string }) => benefit?.source === LOYALTY_SOURCE;

export const hasLoyaltyBenefit = ({ benefitInfos = [] }: { benefitInfos?: BenefitInfo[] }) =>
  benefitInfos.some(isLoyaltyBenefit);

const isFreeForLife = ({ benefitInfos = [] }: { benefitInfos?: BenefitInfo[] }) =>
  benefitInfos.some(({ applicableTo }) => applicableTo === FREE_ADDONS_FOR_LIFE);

/** A discount that one coupon or benefit gives on several lines of the order. */
interface DiscountGroup {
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

export type DiscountKind = 'surcharge' | 'market';
export type FormatCurrency = (amount: number) => string;

const writeValue = ({ discount }: BenefitInfo, formatCurrency: FormatCurrency) => {
  if (discount?.strategy === 'fixed') return formatCurrency(discount.value);
  return discount?.strategy === 'percent' ? `${discount.value / 100}%` : null;
};

/** The label of a discount: its coupon code, or the loyalty benefits that it comes from. */
export const describeDiscount = (
  group: DiscountGroup,
  kind: DiscountKind,
  formatCurrency: FormatCurrency,
): PriceDescription[] => {
  if (!hasLoyaltyBenefit(group)) {
    const label = `cart.eos.total.${kind === 'market' ? 'market' : 'premium'}`;
    return [{ label, options: { discount: group.couponCode } }];
  }
  return group.benefitInfos.map((benefit) => {
    const isFood = kind === 'market' && isFoodBasedReward(benefit);
    return {
      label: isFood ? `benefit.addon-${benefit.campaignType}.discount.title` : `cart.loyalty.benefits.${kind}`,
      options: { value: writeValue(benefit, formatCurrency) },
      isLoyaltyCampaignAddon: isFood,
    };
  });
};

export const getFreeAddonsForLifeCharges = (products: CartPriceProduct[]): PriceRow[] => {
  const free = products.filter(isFreeForLife);
  if (free.length === 0) return [];
  const price = normalize(free.reduce((sum, { couponMoneyValue = 0 }) => sum + couponMoneyValue, 0));
  return [{ type: 'discount', price, descriptions: [{ label: 'cart.revamp.eos.total.fxfl' }] }];
};
