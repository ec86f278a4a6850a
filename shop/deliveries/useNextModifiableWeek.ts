import { useCustomerSubscription } from '@libs/network/data/customer/subscriptions';

/** The next week whose box can still change, for a screen to which nobody named one. */
export const useNextModifiableWeek = (subscriptionId = '', { isNeeded }: { isNeeded: boolean }) =>
  useCustomerSubscription(
    { subscriptionId },
    {
      enabled: Boolean(subscriptionId) && isNeeded,
      select: ({ nextModifiableDeliveryWeek }) => nextModifiableDeliveryWeek,
    },
  );
