import { getEnrollments, getProgram, NoProgramFoundError } from '@libs/network/data/loyalty/loyaltyProgram';
import { RequestIds } from '@libs/network/data/requestIds';
import { useRestRequest } from '@libs/network/data/useRestRequest';

/**
 * Gives a function that asks whether the customer has joined the programme that was offered. Enrolments don't name their
 * programme, but one that the customer has joined is no longer offered.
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
