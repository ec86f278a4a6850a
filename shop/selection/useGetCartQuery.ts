import { useQuery } from '@apollo/client/react';
import { GetCartDocument, type GetCartQuery, type GetCartQueryVariables } from '@graphql';

type Options = Omit<useQuery.Options<GetCartQuery, GetCartQueryVariables>, 'errorPolicy'> & {
  variables: GetCartQueryVariables;
};

/** The fixture is required here, so that it is evaluated only where it is used. */
const getFixedState = () => {
  const { getCartQueryMock } =
    require('@graphql/fixtures/getCartQueryMock') as typeof import('@graphql/fixtures/getCartQueryMock');
  return { data: getCartQueryMock, dataState: 'complete', loading: false, error: undefined } as const;
};

/** The cart screen's data of a week, or the fixture in place of what the query finds. */
export const useGetCartQuery = (options: Options, isFixed = false) => {
  const query = useQuery(GetCartDocument, { ...options, errorPolicy: 'ignore' });
  return isFixed ? { ...query, ...getFixedState() } : query;
};
