import type { CustomerPlan } from '@libs/network/data/customer/plans';
import { isFoodBasedReward } from '@shop/benefits/campaigns';
import type { BenefitCarouselEntry } from '@shop/benefits/carousel/BenefitCarouselEntry';
import { getNavigationAction } from '@shop/benefits/navigationMapping';

/** A plain discount counts for every add-on, so a press has no subcategory to select. */
export const isStaticInMarket = ({ applicableTo, campaignType }: BenefitCarouselEntry) =>
  applicableTo !== 'freeAddons' && !isFoodBasedReward({ campaignType });

interface Options {
  planType?: CustomerPlan['planType'];
  /** Where the reward's campaign is spent, if it has a place of its own. */
  getRedirection: (benefit: BenefitCarouselEntry) => string | null;
}

/** The subcategory of the market in which a benefit can be spent. Nothing for one that is spent elsewhere. */
export const getBenefitSubcategory = (benefit: BenefitCarouselEntry, { planType, getRedirection }: Options) => {
  if (!planType) return undefined;
  const redirection = isFoodBasedReward(benefit) && getRedirection(benefit);
  if (redirection) return redirection;
  const { action, subcategory } = getNavigationAction(planType, benefit.applicableTo);
  return action === 'upsell' ? subcategory : undefined;
};
