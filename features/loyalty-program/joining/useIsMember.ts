import { getEnrollments, getProgram, NoProgramFoundError } from '@libs/network/data/loyalty/loyaltyProgram';
import { RequestIds } from '@libs/network/data/requestIds';
import { useRestRequest } from '@libs/network/data/useRestRequest';

/**
 * Gives how to ask whether the customer is in the programme that was offered. An enrolment doesn't say which programme
 * it is for: it is this one's once that is no longer offered.
 */
export const useIsMember = () => {
  const askForOffer = useRestRequest(RequestIds['loyalty-program.program'], getProgram);
  const askForEnrollments = useRestRequest(RequestIds['loyalty-program.enrollments'], getEnrollments);

  return async () => {
    const [isOffered, enrollments] = await Promise.all([
      askForOffer({}).then(
        () => true,
        (error) => error !== NoProgramFoundError,
      ),
      askForEnrollments({}).catch(() => []),
    ]);
    return !isOffered && enrollments.length > 0;
  };
};
