import { queryClient } from '@bridge/queryClient';
import type { RequestId } from './requestIds';
import { isRestQuery } from './resetRestData';

/** Screens that use the results ask again at once, the others when they are next shown. */
export const invalidateRequest = (requestId: RequestId) => queryClient.invalidateQueries({ queryKey: [requestId] });

/** For a pull: all that is on a screen, whoever put it there. */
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
