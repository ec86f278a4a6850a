import type { GetCartQuery } from '@graphql';
import type { CartParams } from '@shop/navigation/StoreStackParamsList';

type Plan = NonNullable<NonNullable<GetCartQuery['customer']>['plans']>[number];

/** Picks the plan and the delivery that the cart is about out of the answer. */
export const findCartWeek = ({ customer }: GetCartQuery, { planId, deliveryId }: CartParams) => {
  // A link names the week alone: the customer shops for the first plan.
  const found = customer?.plans?.find(({ id }) => !planId || id === planId);
  if (!customer || !found) return undefined;
  const { items, ...plan }: Plan = found;
  const edges = items?.find((item) => item.planId === plan.id)?.deliveries?.edges;
  const delivery = edges?.find(({ node }) => node?.week === deliveryId)?.node;
  if (!delivery) return undefined;
  return { plan, delivery, customerId: customer.legacyCustomerId, subscriptionId: delivery.context.subscriptionId };
};

export type CartWeek = NonNullable<ReturnType<typeof findCartWeek>>;
