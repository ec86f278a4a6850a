import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';

const hasItems = ({ items }: { items?: unknown[] }) => Boolean(items?.length);

/** Also of a cancelled one; false until it is known. */
export const useHasSubscription = () => useCustomerSubscriptions({}, { select: hasItems }).data ?? false;
