import { LoyaltyProgramModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import {
  type Enrollment,
  LoyaltyProgramEnrollmentsClosedError,
  useGetEnrollments,
  useGetProgram,
} from '@libs/network/data/loyalty/loyaltyProgram';

const getFirst = (enrollments: Enrollment[]): Enrollment | undefined => enrollments[0];

/** The loyalty programme that the customer may join, and the one that the customer is in. */
export const useLoyaltyProgram = () => {
  const enabled = useFeatureIsEnabled(LoyaltyProgramModuleFeatureFlagKeys.LOYALTY_PROGRAM);
  const enrollments = useGetEnrollments({}, { enabled, select: getFirst });
  const offer = useGetProgram({}, { enabled });

  return {
    // Once joined, the programme is no longer offered: the request fails, and the cache still holds its last answer.
    program: offer.error ? undefined : offer.data,
    isClosed: offer.error?.message === LoyaltyProgramEnrollmentsClosedError.message,
    enrollment: enrollments.data,
    isLoading: enrollments.isLoading || offer.isLoading,
  };
};
