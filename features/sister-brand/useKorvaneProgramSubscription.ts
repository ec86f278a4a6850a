import { isProgramSubscription } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';

const selectProgrammes = ({ items }: { items?: CustomerSubscription[] }) => items?.filter(isProgramSubscription) ?? [];

/** The customer's weight-loss programmes; nothing until they are known. */
export const useKorvaneProgramSubscription = () => useCustomerSubscriptions({}, { select: selectProgrammes }).data;
