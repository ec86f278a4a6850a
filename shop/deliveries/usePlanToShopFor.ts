import { useIsOverdue } from '@app/repository-gate/useIsOverdue';
import { PlanDataAccess } from '@bridge/repositories/plan';

/** The plan of the customer who shops. Not everybody has one: who never did, or has cancelled, may follow a link. */
export const usePlanToShopFor = () => {
  const { data: planId, refetch } = PlanDataAccess.queries.usePlanId();
  const { data: subscriptionId } = PlanDataAccess.queries.useSubscriptionId();
  const isMissing = useIsOverdue(!planId || !subscriptionId);
  return { planId, subscriptionId, isMissing, askAgain: () => refetch() };
};
