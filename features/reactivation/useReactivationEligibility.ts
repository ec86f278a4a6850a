import {
  isCanceled,
  isProgramSubscription,
  isSubBrandSubscription,
  isVMSSubscription,
} from '@libs/network/data/customer/subscriptionPredicates';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';

interface Options {
  subscriptions: readonly CustomerSubscription[];
  /** On a programme's own screens, only programmes can be taken up again; elsewhere, everything but them. */
  isProgramsUser?: boolean;
}

/** What a customer with these subscriptions may take up again, and where that is offered. */
export const useReactivationEligibility = ({ subscriptions, isProgramsUser = false }: Options) => {
  const cancelled = subscriptions.find(
    (subscription) =>
      isCanceled(subscription) &&
      !isSubBrandSubscription(subscription) &&
      isProgramSubscription(subscription) === isProgramsUser,
  );
  const ofSisterBrand = subscriptions.find(isVMSSubscription);
  return {
    shouldShowBanner: cancelled !== undefined,
    subscriptionId: cancelled?.id || null,
    shouldShowGlobalReactivationButton: cancelled !== undefined || ofSisterBrand !== undefined,
    vmsSubscriptionId: ofSisterBrand?.id || null,
  };
};
