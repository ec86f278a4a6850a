import type { GetCartForSelectedWeekQuery } from '@graphql';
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
