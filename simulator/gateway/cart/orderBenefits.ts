import { type Benefit, boxOfWeek, type Grant, listGrants } from '../benefits';
import type { Customer } from '../customers';
import type { ArticleEntry } from '../menu/menu';

export interface OrderBenefit extends Benefit {
  grant: Grant;
}

/** What a customer has for the box of one week. */
export const listOrderBenefits = (customer: Customer, week: string): OrderBenefit[] => {
  const box = boxOfWeek(customer, week);
  return listGrants(customer).flatMap((grant) =>
    (grant.boxes[box - 1] ?? []).map((benefit) => ({ ...benefit, grant })),
  );
};

const campaignShelves: Record<string, string | undefined> = {
  dessert: 'desserts-snacks',
  breakfast: 'breakfast-addons',
};

/** Whether an article is what a benefit waits for: any, or one of the shelf that its campaign names. */
export const suits = ({ applicableTo, grant }: OrderBenefit, { article }: ArticleEntry) => {
  const shelf = campaignShelves[grant.campaign.type];
  return (applicableTo === 'addons' || applicableTo === 'freeAddons') && (!shelf || article.shelf === shelf);
};

/** The part of a line that a benefit takes away: its coupon, and what the price service tells of the benefit. */
export const takeOff = ({ id, applicableTo, budget, grant }: OrderBenefit, minor: number) => ({
  couponCode: grant.voucherCode ?? undefined,
  couponMoneyValue: Math.round(budget.type === 'percent' ? (minor * budget.value) / 10_000 : budget.value) / 100,
  benefitInfos: [
    {
      benefitID: id,
      source: grant.source,
      applicableTo,
      campaignType: grant.campaign.type,
      discount: { value: budget.value, strategy: budget.type },
    },
  ],
});
