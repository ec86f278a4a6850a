import { LoyaltyProgramModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { accessibleAndNonCancelled } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { getJson } from '@libs/network/data/json';
import { type LocalizedParams, marketQuery } from '@libs/network/data/marketParams';
import { RequestIds } from '@libs/network/data/requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '@libs/network/data/useRestQuery';
import type { ChallengeEnrollment } from './ChallengeEnrollment';
import { findCurrentChallenge } from './currentChallenge';

interface ChallengesParams {
  subscriptionId: number;
  /** One or several states, with commas between them. */
  state?: string;
}

const getEnrollments: Getter<ChallengesParams & LocalizedParams, ChallengeEnrollment[]> = (
  { subscriptionId, state = 'in-progress,completed', ...market },
  queryKey,
  fetch,
) =>
  getJson(fetch, queryKey, '/loyalty/enrollments', {
    query: { ...marketQuery(market), subscription: String(subscriptionId), state },
  });

/** The challenges that a plan is or was in. */
const useChallenges = <Selected = ChallengeEnrollment[]>(
  params: ChallengesParams,
  options?: RestQueryOptions<ChallengeEnrollment[], Selected>,
) => useRestQuery({ requestId: RequestIds['customer-achievements.enrollments'], params, get: getEnrollments }, options);

const STATES = 'in-progress,completed,incomplete';

const getFirstRunning = ({ items = [] }: { items?: CustomerSubscription[] }) => accessibleAndNonCancelled(items)[0]?.id;

/** The challenge that the customer's first running plan is in. */
export const useGetChallenges = () => {
  const { data: id, isLoading } = useCustomerSubscriptions({}, { select: getFirstRunning });
  const isSmoothieBoxEnabled = useFeatureIsEnabled(LoyaltyProgramModuleFeatureFlagKeys.SMOOTHIE_BOX_CHALLENGE);
  const challenges = useChallenges({ subscriptionId: Number(id), state: STATES }, { enabled: Boolean(id) });

  return {
    data: challenges.data && findCurrentChallenge(challenges.data, isSmoothieBoxEnabled),
    isLoading: isLoading || challenges.isLoading,
  };
};
