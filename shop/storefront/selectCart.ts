import type { GetCartForSelectedWeekQuery } from '@graphql';
import { findFirstPlanItem } from '../deliveries/findFirstPlan';

type Answer = GetCartForSelectedWeekQuery | undefined;

export const selectCartFragmentFromCartForSelectedWeek = (answer: Answer) =>
  findFirstPlanItem(answer)?.deliveries?.edges[0]?.node?.cart ?? undefined;

/** What the box holds as the gateway has it, not as the customer is changing it. */
export const selectSelectionsFromCartFragmentForSelectedWeek = (answer: Answer) =>
  selectCartFragmentFromCartForSelectedWeek(answer)?.selections ?? [];
