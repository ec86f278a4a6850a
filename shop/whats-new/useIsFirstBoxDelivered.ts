/*
 * Tells whether the customer's subscription has had its first box, asking for it only once a
 * subscription id is known and the caller allows it.
 */
import { PlanDataAccess } from '@bridge/repositories/plan';
import { useCustomerSubscription } from '@libs/network/data/customer/subscriptions';

interface Options {
  enabled?: boolean;
}

export const useIsFirstBoxDelivered = ({ enabled = true }: Options = {}) => {
  const { data: subscriptionId = '' } = PlanDataAccess.queries.useSubscriptionId();
  const { isLoading, data, error } = useCustomerSubscription(
    { subscriptionId },
    { enabled: enabled && !!subscriptionId, select: ({ firstBoxDelivered }) => !!firstBoxDelivered },
  );
  // An undefined firstBoxDelivered means not known, while select makes every answer a plain true
  // or false.
  return { isLoading, firstBoxDelivered: data, error };
};
