import type { WalletBenefit } from './WalletBenefit';

/** How a benefit is presented. */
export enum BenefitType {
  LOYALTY = 'loyalty',
  DEFAULT = 'default',
}

export const getBenefitType = (benefit?: Pick<WalletBenefit, 'source' | 'applicableTo'> | null): BenefitType =>
  benefit?.source === 'loyalty' || benefit?.applicableTo === 'loyalty' ? BenefitType.LOYALTY : BenefitType.DEFAULT;
