import type { BenefitInfo } from '@libs/network/data/cartPrice';
import { isFoodBasedReward } from '@shop/benefits/campaigns';
import { type DiscountGroup, hasLoyaltyBenefit } from './getDiscounts';
import type { PriceDescription } from './PriceRow';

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
