import { getJson } from '@libs/network/data/json';
import { type LocalizedParams, marketQuery } from '@libs/network/data/marketParams';
import { RequestIds } from '@libs/network/data/requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '@libs/network/data/useRestQuery';
import type { ChallengeEnrollment } from './ChallengeEnrollment';

interface ChallengesParams {
  subscriptionId: number;
  /** One or several states, with commas between them. */
  state?: string;
}

export const getEnrollments: Getter<ChallengesParams & LocalizedParams, ChallengeEnrollment[]> = (
  { subscriptionId, state = 'in-progress,completed', ...market },
  queryKey,
  fetch,
) =>
  getJson(fetch, queryKey, '/loyalty/enrollments', {
    query: { ...marketQuery(market), subscription: String(subscriptionId), state },
  });

/** The challenges that a plan is or was in. */
export const useChallenges = <Selected = ChallengeEnrollment[]>(
  params: ChallengesParams,
  options?: RestQueryOptions<ChallengeEnrollment[], Selected>,
) => useRestQuery({ requestId: RequestIds['customer-achievements.enrollments'], params, get: getEnrollments }, options);
