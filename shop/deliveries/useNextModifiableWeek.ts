import { useCustomerSubscription } from '@libs/network/data/customer/subscriptions';

const FIVE_MINUTES = 5 * 60_000;

/** The next week whose box can still change, for a screen to which nobody named one. */
export const useNextModifiableWeek = (subscriptionId = '', { isNeeded }: { isNeeded: boolean }) =>
  useCustomerSubscription(
    { subscriptionId },
    {
      enabled: Boolean(subscriptionId) && isNeeded,
      // A week closes by itself: nothing that is added to it then can be saved.
      staleTime: FIVE_MINUTES,
      select: ({ nextModifiableDeliveryWeek }) => nextModifiableDeliveryWeek,
    },
  );
