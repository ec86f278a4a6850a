import { LoyaltyExperience, useGetLoyaltyExperience } from '../loyalty/useGetLoyaltyExperience';
import { useLoyaltyProgram } from '../loyalty/useLoyaltyProgram';
import { useGetFreebiesCount } from './freebiesCount';

export enum BoxStreakOrFreebiesState {
  BOX_STREAK = 'boxStreak',
  FREEBIES = 'freebies',
  EMPTY = 'empty',
}

const getCount = ({ count = 0 }: { count?: number }) => count;

/** How far the customer has come in the loyalty programme; without one, the free meals earned by inviting friends. */
export const useBoxStatus = () => {
  const { program, enrollment, isLoading: isProgramLoading } = useLoyaltyProgram();
  const { data: freebies, isLoading: areFreebiesLoading } = useGetFreebiesCount({}, { select: getCount });
  const { data: experience, isLoading: isExperienceLoading } = useGetLoyaltyExperience();

  const getData = () => {
    const progress = (program ?? enrollment)?.progress;
    if (progress === undefined) {
      return freebies === undefined
        ? { count: 0, boxStreakOrFreebiesState: BoxStreakOrFreebiesState.EMPTY }
        : { count: freebies, boxStreakOrFreebiesState: BoxStreakOrFreebiesState.FREEBIES };
    }
    return experience === LoyaltyExperience.LOYALTY_PROGRAM
      ? { count: progress, boxStreakOrFreebiesState: BoxStreakOrFreebiesState.BOX_STREAK }
      : { count: 0, boxStreakOrFreebiesState: BoxStreakOrFreebiesState.EMPTY };
  };
  return { data: getData(), isLoading: isProgramLoading || areFreebiesLoading || isExperienceLoading };
};
