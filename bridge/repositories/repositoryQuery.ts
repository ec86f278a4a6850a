import { useQuery } from '@tanstack/react-query';
import { queryClient } from '../queryClient';
import { fetchRepository } from './fetchRepository';
import { type RepositoryKey, repositoryQueryKey } from './keys';

/** The ways to read a repository: for screens, for other code, and past the cache. */
export const createRepositoryQuery = <T>(repositoryKey: RepositoryKey, initialState: T) => {
  const fetch = () => fetchRepository(repositoryKey, initialState);
  const query = { queryKey: repositoryQueryKey(repositoryKey), queryFn: fetch };

  return {
    fetch,
    /** Redraws only when the selected part changes. */
    useRecord: <Selected = T>(select?: (record: T) => Selected) => useQuery({ ...query, select }, queryClient),
    /** Answers at once while the record is cached. */
    getRecord: (): Promise<T> => queryClient.fetchQuery(query),
    /** The cached record, without asking the host. */
    peekRecord: (): T | undefined => queryClient.getQueryData<T>(query.queryKey),
  };
};
