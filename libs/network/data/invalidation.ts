import { queryClient } from '@bridge/queryClient';
import type { Query } from '@tanstack/react-query';
import type { RequestId } from './requestIds';
import { isRestQuery } from './resetRestData';

const isFirstAnswerDue = ({ state }: Query) => state.data === undefined;

/** Screens that use the results ask again at once, the others when they are next shown. */
export const invalidateRequest = async (requestId: RequestId) => {
  const queryKey = [requestId];
  // React Query would wait for a first answer that is on its way, and take it for new: it is from before the change.
  await queryClient.cancelQueries({ queryKey, predicate: isFirstAnswerDue });
  await queryClient.invalidateQueries({ queryKey });
};

/** For a screen that failed: all that is shown, whoever put it there. */
export const refetchShownRecords = () => queryClient.refetchQueries({ type: 'active', predicate: isRestQuery });

/** The customer goes where any record may be changed: all of them are asked for again when they come back. */
export const expectChanges = () => void queryClient.invalidateQueries({ predicate: isRestQuery, refetchType: 'none' });

/** Runs the steps in their order; one that throws is logged and does not keep the next from running. */
export const runGuarded = (warning: string, steps: readonly (() => unknown)[]) => {
  for (const step of steps) {
    try {
      step();
    } catch (error) {
      console.warn(warning, error);
    }
  }
};
