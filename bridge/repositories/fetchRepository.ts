import { SharedModulesEventEmitter, sendEvent } from '../events';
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
  // The answer comes as a push; a request that fails is covered by the timer.
  sendEvent(QueryEvents.getRepository, { repository }).catch(() => undefined);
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
  // The cache takes the answer a moment later: a record that the host has pushed since must not give way to it.
  return answer.then((record) => getCached() ?? record);
};
