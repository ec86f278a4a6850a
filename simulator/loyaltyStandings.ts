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
