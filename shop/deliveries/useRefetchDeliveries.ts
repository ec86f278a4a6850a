import { useApolloClient } from '@apollo/client/react';

/** Loads the deliveries of every mounted home screen anew. Each shows its own failure. */
export const useRefetchDeliveries = () => {
  const client = useApolloClient();
  return async () => {
    const queries = [...client.getObservableQueries()].filter(({ queryName }) => queryName === 'GetHomeDeliveries');
    await Promise.allSettled(queries.map((query) => query.refetch()));
  };
};
