import type { Brand } from '@bridge/brands';
import { type LoyaltyOptInParams, ProgramStructure } from '@features/loyalty-program/routes';
import type { CustomerKind } from './cast';

/** Where customers stand with the loyalty programme, for the host and the gateway alike. */
export const loyaltyStandings: Record<CustomerKind, 'member' | 'invited' | 'closed' | 'none'> = {
  active: 'member',
  cancelled: 'closed',
  programme: 'none',
  sisterBrand: 'invited',
  new: 'invited',
};

/** The host's word for it. */
export const getLoyaltyProgramState = (kind: CustomerKind) => {
  const standing = loyaltyStandings[kind];
  if (standing === 'member') return 'loyaltyUser';
  return standing === 'invited' ? 'eligibleToOptIn' : 'notEligible';
};

export const PROGRAM_ID = 7;

/** What the host hands over with its invitation to the programme. */
export const getLoyaltyOffer = (brand: Brand): LoyaltyOptInParams => ({
  programId: PROGRAM_ID,
  programStructure: ProgramStructure.FOOD_BASED_REWARD_STRUCTURE,
  termsAndConditionsUrl: `https://www.${brand}.example/rewards-terms`,
  privacyPolicyUrl: `https://www.${brand}.example/app-privacy`,
});
