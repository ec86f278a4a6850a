import { useGetChallenges } from './useGetChallenges';
import { LoyaltyOptInState, useGetLoyaltyOptInState } from './useGetLoyaltyOptInState';

export enum LoyaltyExperience {
  LOYALTY_PROGRAM = 'LOYALTY_PROGRAM',
  LOYALTY_CHALLENGE = 'LOYALTY_CHALLENGE',
  NONE = 'NONE',
}

const { PROGRAM_NOT_OPTED_IN, PROGRAM_OPTED_IN } = LoyaltyOptInState;

/** Customers meet loyalty as a programme that they join, or as a challenge that one of their plans is in. */
export const useGetLoyaltyExperience = () => {
  const optIn = useGetLoyaltyOptInState();
  const challenge = useGetChallenges();

  const getExperience = () => {
    if ([PROGRAM_NOT_OPTED_IN, PROGRAM_OPTED_IN].includes(optIn.data)) return LoyaltyExperience.LOYALTY_PROGRAM;
    return challenge.data ? LoyaltyExperience.LOYALTY_CHALLENGE : LoyaltyExperience.NONE;
  };
  return { data: getExperience(), isLoading: optIn.isLoading || challenge.isLoading };
};
