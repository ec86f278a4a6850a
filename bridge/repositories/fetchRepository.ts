import { SharedModulesEventEmitter, sendEvent } from '../events';
import { queryClient } from '../queryClient';
import { type RepositoryKey, repositoryQueryKey } from './keys';
import { parseRecord, parseSetRepositoryPayload, QueryEvents } from './protocol';

const ANSWER_TIMEOUT = 2000;

/**
 * Asks the host for a repository and settles with the first record that it pushes for it. Never fails: a host that is
 * silent or pushes something malformed leaves the cached record or the initial state.
 */
export const fetchRepository = <T>(repository: RepositoryKey, initialState: T): Promise<T> => {
  console.debug(`[fetchRepository] Requesting repository: ${repository}`);
  // The answer comes as a push; a request that fails is covered by the timer.
  sendEvent(QueryEvents.getRepository, { repository }).catch(() => undefined);

  return new Promise((resolve) => {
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
        settle(parseRecord(payload.data) as T);
      } catch (error) {
        console.error('Error handling setRepository payload:', error);
        settle(initialState);
      }
    });

    const timer = setTimeout(() => {
      console.warn(
        `[fetchRepository] Timeout waiting for repository: ${repository}. Falling back to cached data or initial state.`,
      );
      const cached = queryClient.getQueryData<T>(repositoryQueryKey(repository));
      console.debug(
        cached === undefined
          ? `[fetchRepository] No cached data, using initial state for: ${repository}`
          : `[fetchRepository] Using cached data for: ${repository}`,
      );
      settle(cached ?? initialState);
    }, ANSWER_TIMEOUT);
  });
};
