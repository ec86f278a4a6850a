import { useLoyaltyProgram } from './useLoyaltyProgram';

export enum LoyaltyOptInState {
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

/** Where the customer stands with the loyalty programme; outside of it until that is known. */
export const useGetLoyaltyOptInState = () => {
  const records = useLoyaltyProgram();
  return { data: getOptInState(records), isLoading: records.isLoading };
};
