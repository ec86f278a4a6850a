/*
 * Tells whether the customer's subscriptions include both kinds.
 */
import { isProgramSubscription, isVMSSubscription } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';

/**
 * One match of each kind is enough; missing items count as an empty list and give false.
 */
const hasBoth = ({ items = [] }: { items?: CustomerSubscription[] }) =>
  items.some(isProgramSubscription) && items.some(isVMSSubscription);

/**
 * Also false while there is no data.
 */
export const useHasProgramsAndVMSSubscriptions = () => useCustomerSubscriptions({}, { select: hasBoth }).data ?? false;
