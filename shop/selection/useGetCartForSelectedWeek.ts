import { useLazyQuery } from '@apollo/client/react';
import {
  GetCartForSelectedWeekDocument,
  type GetCartForSelectedWeekQuery,
  type GetCartForSelectedWeekQueryVariables,
} from '@graphql';

type Options = Omit<
  useLazyQuery.Options<GetCartForSelectedWeekQuery, GetCartForSelectedWeekQueryVariables>,
  'errorPolicy'
>;

/** Loads the cart of one week when asked to. What the gateway could not answer is missing from the data. */
export const useGetCartForSelectedWeek = (options: Options = {}) =>
  useLazyQuery(GetCartForSelectedWeekDocument, { ...options, errorPolicy: 'ignore' });
