import { useGetChallenges } from './useGetChallenges';
import { useLoyaltyProgram } from './useLoyaltyProgram';

enum LoyaltyOptInState {
  PROGRAM_CLOSED = 'PROGRAM_CLOSED',
  PROGRAM_NOT_OPTED_IN = 'PROGRAM_NOT_OPTED_IN',
  PROGRAM_OPTED_IN = 'PROGRAM_OPTED_IN',
  NOT_PART_OF_PROGRAM = 'NOT_PART_OF_PROGRAM',
}

const getOptInState = ({ isClosed, program, enrollment }: ReturnType<typeof useLoyaltyProgram>) => {
  if (isClosed) return LoyaltyOptInState.PROGRAM_CLOSED;
  if (program) return LoyaltyOptInState.PROGRAM_NOT_OPTED_IN;
  return enrollment ? LoyaltyOptInState.PROGRAM_OPTED_IN : LoyaltyOptInState.NOT_PART_OF_PROGRAM;
};

/** Where the customer stands with the loyalty programme: not part of it until the requests have been answered. */
const useGetLoyaltyOptInState = () => {
  const records = useLoyaltyProgram();
  return { data: getOptInState(records), isLoading: records.isLoading };
};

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
