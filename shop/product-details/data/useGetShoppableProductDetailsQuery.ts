import { CombinedGraphQLErrors } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { GetShoppableProductDetailsDocument, type GetShoppableProductDetailsQueryVariables } from '@graphql';
import { productDetails } from '@graphql/fixtures/productDetails';

interface Options {
  variables: GetShoppableProductDetailsQueryVariables;
  skip?: boolean;
}

/** A product of a week's menu. Answers from the cache at once, and asks the network each time. */
export const useGetShoppableProductDetailsQuery = (options: Options, isFixed = false) => {
  const { data, loading, error, refetch } = useQuery(GetShoppableProductDetailsDocument, {
    ...options,
    fetchPolicy: 'cache-and-network',
    // With "ignore", Apollo Client would hide failed requests as well.
    errorPolicy: 'all',
    notifyOnNetworkStatusChange: false,
  });
  if (isFixed) return { data: productDetails, loading: false, error: undefined, refetch };
  return { data, loading, error: CombinedGraphQLErrors.is(error) ? undefined : error, refetch };
};
