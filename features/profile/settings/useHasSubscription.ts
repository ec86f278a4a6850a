import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';

const hasItems = ({ items }: { items?: unknown[] }) => Boolean(items?.length);

/** Cancelled subscriptions count, too. */
export const useHasSubscription = () => useCustomerSubscriptions({}, { select: hasItems }).data ?? false;
