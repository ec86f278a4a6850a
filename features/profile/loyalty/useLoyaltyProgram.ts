import { LoyaltyProgramModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import {
  type Enrollment,
  LoyaltyProgramEnrollmentsClosedError,
  useGetEnrollments,
  useGetProgram,
} from '@libs/network/data/loyalty/loyaltyProgram';
import { useState } from 'react';

const getFirst = (enrollments: Enrollment[]): Enrollment | undefined => enrollments[0];

/** The loyalty programme that the customer may join, and the one that the customer is in. */
export const useLoyaltyProgram = () => {
  const enabled = useFeatureIsEnabled(LoyaltyProgramModuleFeatureFlagKeys.LOYALTY_PROGRAM);
  const enrollments = useGetEnrollments({}, { enabled, select: getFirst });
  const offer = useGetProgram({}, { enabled });
  // Each return to the app asks again, which takes the error away. A closed programme stays closed meanwhile.
  const [wasClosed, setWasClosed] = useState(false);
  const isClosed = offer.isLoading ? wasClosed : offer.error?.message === LoyaltyProgramEnrollmentsClosedError.message;
  if (isClosed !== wasClosed) setWasClosed(isClosed);

  return {
    // Once joined, the programme is no longer offered: the request fails, and the cache still holds its last answer.
    program: offer.error ? undefined : offer.data,
    isClosed,
    enrollment: enrollments.data,
    isLoading: enrollments.isLoading || offer.isLoading,
  };
};
