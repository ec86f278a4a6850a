import { queryClient } from '@bridge/queryClient';
import type { RequestId } from './requestIds';

/** Screens that use the results ask again at once, the others when they are next shown. */
export const invalidateRequest = (requestId: RequestId) => queryClient.invalidateQueries({ queryKey: [requestId] });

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
