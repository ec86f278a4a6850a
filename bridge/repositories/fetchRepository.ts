import { SharedModulesEventEmitter, tellHost } from '../events';
import { queryClient } from '../queryClient';
import { type RepositoryKey, repositoryQueryKey } from './keys';
import { parseRecord, parseSetRepositoryPayload, QueryEvents } from './protocol';

/** Milliseconds that the host may take to push a record. */
export const ANSWER_TIMEOUT = 2000;

/**
 * Asks the host for a repository and settles with the first record that it pushes for it. Never fails: a host that is
 * silent or pushes something malformed leaves the cached record or the initial state.
 */
export const fetchRepository = <T>(repository: RepositoryKey, initialState: T): Promise<T> => {
  console.debug(`[fetchRepository] Requesting repository: ${repository}`);
  // The record comes as a push. If the request fails, the timer below ends the wait.
  tellHost(QueryEvents.getRepository, { repository });
  const getCached = () => queryClient.getQueryData<T>(repositoryQueryKey(repository));

  const answer = new Promise<T>((resolve) => {
    const settle = (record: T) => {
      clearTimeout(timer);
      subscription.remove();
      resolve(record);
    };

    const subscription = SharedModulesEventEmitter.addListener('setRepository', (event) => {
      try {
        const payload = parseSetRepositoryPayload(event);
        if (!payload) throw new Error('Malformed setRepository event');
        if (payload.repository !== repository) return;
        console.debug(`[fetchRepository] Received repository data for: ${repository}`);
        settle(parseRecord(payload) as T);
      } catch (error) {
        console.error('Error handling setRepository payload:', error);
        settle(initialState);
      }
    });

    const timer = setTimeout(() => {
      console.warn(
        `[fetchRepository] Timeout waiting for repository: ${repository}. Falling back to cached data or initial state.`,
      );
      console.debug(
        getCached() === undefined
          ? `[fetchRepository] No cached data, using initial state for: ${repository}`
          : `[fetchRepository] Using cached data for: ${repository}`,
      );
      settle(initialState);
    }, ANSWER_TIMEOUT);
  });
  // The cache takes this answer a moment later, when the host may already have pushed a newer record: that one stays.
  return answer.then((record) => getCached() ?? record);
};
