import { queryClient } from '@bridge/queryClient';
import type { Query } from '@tanstack/react-query';
import { RequestIds } from './requestIds';

const isRestQuery = ({ queryKey }: Query) => Object.hasOwn(RequestIds, String(queryKey[0]));

/**
 * For the sign-out. Keys hold no customer id, so the next customer would read what is left here: running requests are
 * cancelled, every result is dropped, and mounted screens start again from nothing.
 */
export const resetRestData = async (): Promise<void> => {
  try {
    queryClient.removeQueries({ predicate: (query) => isRestQuery(query) && query.getObserversCount() === 0 });
    await queryClient.resetQueries({ predicate: isRestQuery });
  } catch (error) {
    console.error('Failed to reset RequestIds cache:', error);
  }
};
