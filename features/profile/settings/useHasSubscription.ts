import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';

const hasItems = ({ items }: { items?: unknown[] }) => Boolean(items?.length);

/** Also a cancelled one; false until it is known. Where it can't be, the host's own screens tell. */
export const useHasSubscription = () => {
  const { data, isError } = useCustomerSubscriptions({}, { select: hasItems });
  return data ?? isError;
};
