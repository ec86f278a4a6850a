import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';

const hasItems = ({ items }: { items?: unknown[] }) => Boolean(items?.length);

/** Also a cancelled one. Where it can't be known, the host's own screens tell. */
export const useHasSubscription = () => {
  const { data, isError, isLoading } = useCustomerSubscriptions({}, { select: hasItems });
  return { hasSubscription: data ?? isError, isLoading };
};
