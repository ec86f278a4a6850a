import { useApolloClient } from '@apollo/client/react';

/** Loads the deliveries of every mounted home screen anew, and tells whether they came. Each shows its own failure. */
export const useRefetchDeliveries = () => {
  const client = useApolloClient();
  return async (): Promise<boolean> => {
    const queries = [...client.getObservableQueries()].filter(({ queryName }) => queryName === 'GetHomeDeliveries');
    const answers = await Promise.allSettled(queries.map((query) => query.refetch()));
    return answers.every((answer) => answer.status === 'fulfilled' && !answer.value.error);
  };
};
