import type { BenefitType } from './benefitType';

/** What the widgets tell of an offer; the card to swap benefits counts as one. */
export interface TrackedBenefit {
  id: string;
  type: BenefitType | 'swap-card';
  isSwappable?: boolean;
  isApplied?: boolean;
  applicableTo?: string;
}

export type BenefitsSource = 'carousel' | 'single_benefit';

export const BENEFITS_SOURCE_TO_ELEMENT_TYPE: Record<BenefitsSource, string> = {
  carousel: 'benefits_carousel',
  single_benefit: 'standalone_offer',
};

const offerTypes: Record<string, string | undefined> = {
  addons: 'add-on discounts',
  mealbox: 'box-discounts',
  freeAddons: 'free-items',
  premiumSurcharge: 'speciality-meal-discounts',
};

export const getUiBenefitOfferType = ({ type, applicableTo = '' }: TrackedBenefit) =>
  type === 'swap-card' ? type : (offerTypes[applicableTo] ?? 'unknown');

export const getUserAction = ({ type }: TrackedBenefit) =>
  type === 'swap-card' ? 'openBenefitsDrawer' : 'clickSelectOpenNestedPage';
