import { FRESH_FOR } from '@libs/network/common/isOld';
import { useCustomerSubscription } from '@libs/network/data/customer/subscriptions';

/** The next week whose box can still change, for a screen to which nobody named one. */
export const useNextModifiableWeek = (subscriptionId = '', { isNeeded }: { isNeeded: boolean }) =>
  useCustomerSubscription(
    { subscriptionId },
    {
      enabled: Boolean(subscriptionId) && isNeeded,
      staleTime: FRESH_FOR, // A week closes by itself.
      select: ({ nextModifiableDeliveryWeek }) => nextModifiableDeliveryWeek,
    },
  );
