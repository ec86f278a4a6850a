import { type BenefitType, getBenefitType } from '../benefitType';
import type { WalletBenefit } from '../WalletBenefit';

/** One card of a carousel. */
export interface BenefitCarouselEntry
  extends Pick<WalletBenefit, 'id' | 'isApplied' | 'isSwappable' | 'applicableTo' | 'campaignType'> {
  type: BenefitType;
  title: string;
  description: string;
  /** The card can't be pressed. */
  isStatic?: boolean;
}

interface Texts {
  getBenefitTitle: (benefit: WalletBenefit) => string;
  getBenefitDescription: (benefit: WalletBenefit) => string;
}

export const createEntry = (benefit: WalletBenefit, texts: Texts): BenefitCarouselEntry => ({
  id: benefit.id,
  type: getBenefitType(benefit),
  title: texts.getBenefitTitle(benefit),
  description: texts.getBenefitDescription(benefit),
  isApplied: benefit.isApplied,
  isSwappable: benefit.isSwappable,
  applicableTo: benefit.applicableTo,
  campaignType: benefit.campaignType,
});
