import { useQuery } from '@apollo/client/react';
import { GetStoreInitialDataDocument, type GetStoreInitialDataQueryVariables } from '@graphql';
import { useMemo } from 'react';
import { extractInitialStoreData } from './extractInitialStoreData';

interface Options {
  variables: GetStoreInitialDataQueryVariables;
  fetchPolicy?: 'cache-first' | 'cache-only';
}

/** What a store opens with: its weeks, categories and filters, and the first products. Half an answer counts as none. */
export const useGetInitialStoreQuery = (options: Options) => {
  const { data: response, ...query } = useQuery(GetStoreInitialDataDocument, options);
  const { loading, error } = query;
  // The store is filled whenever this changes.
  const data = useMemo(
    () => (loading || error ? undefined : extractInitialStoreData(response)),
    [loading, error, response],
  );
  return { ...query, data };
};
