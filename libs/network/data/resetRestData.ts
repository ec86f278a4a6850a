import { queryClient } from '@bridge/queryClient';
import type { Query } from '@tanstack/react-query';
import { RequestIds } from './requestIds';

export const isRestQuery = ({ queryKey }: Query) => Object.hasOwn(RequestIds, String(queryKey[0]));

/**
 * For the sign-out. Keys hold no customer id, so the next customer would read what is left here: running requests are
 * cancelled and every result is dropped. Nothing is asked again: the screens that are mounted start anew.
 */
export const resetRestData = (): void => queryClient.removeQueries({ predicate: isRestQuery });
