import { useQuery } from '@apollo/client/react';
import { GetStoreInitialDataDocument, type GetStoreInitialDataQueryVariables } from '@graphql';
import { useMemo } from 'react';
import { extractInitialStoreData } from './extractInitialStoreData';

interface Options {
  variables: GetStoreInitialDataQueryVariables;
  fetchPolicy?: 'cache-first' | 'cache-only';
}

/**
 * What a store opens with: its weeks, categories and filters, and the first products. Some may be missing where a part
 * of the gateway failed: there is a store as long as there are weeks.
 */
export const useGetInitialStoreQuery = (options: Options) => {
  const { data: response, ...query } = useQuery(GetStoreInitialDataDocument, options);
  const { loading, error } = query;
  // The store is filled whenever this changes.
  const data = useMemo(() => {
    const extracted = loading ? undefined : extractInitialStoreData(response);
    return error && !extracted?.processedDeliveryList.length ? undefined : extracted;
  }, [loading, error, response]);
  return { ...query, data, error: data ? undefined : error };
};
