import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';

const hasItems = ({ items }: { items?: unknown[] }) => Boolean(items?.length);

/** Also a cancelled one. */
export const useHasSubscription = () => useCustomerSubscriptions({}, { select: hasItems }).data ?? false;
