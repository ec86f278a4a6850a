import { PlanDataAccess, type PlanRepository } from '@bridge/repositories/plan';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import { useTracedMutation } from './useTracedMutation';

export const useMutatePlan = () =>
  useTracedMutation<Required<PlanRepository>>({
    spanKey: SPAN_KEYS.USER_ACTION,
    traceName: 'MutatePlan',
    subject: 'Plan Update',
    request: PlanDataAccess.events.updatePlan,
    getUserInfo: ({ planId, subscriptionId }) => ({ planId, subscriptionId }),
  });
