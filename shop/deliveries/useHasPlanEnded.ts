import { PlanDataAccess } from '@bridge/repositories/plan';
import { isCanceled } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscription } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';

const hasEnded = (subscription: CustomerSubscription) =>
  isCanceled(subscription) && !subscription.nextModifiableDeliveryWeek;

/** Whether the customer has cancelled, and no box is left to shop for. */
export const useHasPlanEnded = (): boolean => {
  const { data: subscriptionId = '' } = PlanDataAccess.queries.useSubscriptionId();
  const { data = false } = useCustomerSubscription(
    { subscriptionId },
    // Whoever shows a failure has it asked for again.
    { enabled: subscriptionId !== '', retryOnMount: false, select: hasEnded },
  );
  return data;
};
