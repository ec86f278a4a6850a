import type { ApolloClient } from '@apollo/client';
import {
  GetCartForSelectedWeekDocument,
  type GetCartForSelectedWeekQuery,
  type GetCartForSelectedWeekQueryVariables,
} from '@graphql';
import { planOwnedId } from '@libs/network/graphql/PlanAwareCache';
import { findFirstPlanItem } from '../storefront/findFirstPlan';

type Answer = GetCartForSelectedWeekQuery | undefined;

const selectDelivery = (answer: Answer) => findFirstPlanItem(answer)?.deliveries?.edges[0]?.node;

export const selectCartFragmentFromCartForSelectedWeek = (answer: Answer) => selectDelivery(answer)?.cart ?? undefined;

/** The chosen products as the menu has them: a line of the cart doesn't tell its recipe. */
export const selectMenuProducts = (answer: Answer) =>
  selectDelivery(answer)?.menu?.selectedProducts?.edges.flatMap(({ node }) => node ?? []);

/** What the box holds as the gateway has it, not as the customer is changing it. */
export const selectSelectionsFromCartFragmentForSelectedWeek = (answer: Answer) =>
  selectCartFragmentFromCartForSelectedWeek(answer)?.selections ?? [];

/** Screens that were loaded earlier show the lines from the cache, and may be opened again without a request. */
const renewCachedLines = ({ cache }: ApolloClient, data?: GetCartForSelectedWeekQuery) => {
  const cart = selectCartFragmentFromCartForSelectedWeek(data);
  const planId = findFirstPlanItem(data)?.planId;
  if (!cart || !planId) return;
  cache.modify({ id: planOwnedId('Cart', planId, cart.id), fields: { selections: () => cart.selections } });
};

/**
 * Asks the gateway for a week's cart as it is now: it doesn't join a request that began before. The answer is big, with
 * prices and limits for the whole menu, and only the selection wants them: they don't pass through the cache.
 */
export const fetchStoredCart = async (
  client: ApolloClient,
  { variables }: { variables: GetCartForSelectedWeekQueryVariables },
): Promise<{ data?: GetCartForSelectedWeekQuery }> => {
  const { data } = await client.query({
    query: GetCartForSelectedWeekDocument,
    variables,
    fetchPolicy: 'no-cache',
    errorPolicy: 'ignore',
    context: { queryDeduplication: false },
  });
  if (!variables.selection) renewCachedLines(client, data);
  return { data };
};

/** The same, for whoever needs nothing else of the answer. */
export const fetchStoredBox = async (client: ApolloClient, variables: GetCartForSelectedWeekQueryVariables) =>
  selectCartFragmentFromCartForSelectedWeek((await fetchStoredCart(client, { variables })).data);
