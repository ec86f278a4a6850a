import { useCurrentWeek } from '@libs/i18n/useCurrentWeek';
import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import { isSubscriptionCancelled } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { useMerchCarouselBannersData } from '@shop/merch-banners/useMerchCarouselBannersData';
import { useDeliveryMenuByWeek } from './useDeliveryMenuByWeek';
import { useEnrichedDeliveriesData } from './useEnrichedDeliveriesData';

const noSubscriptions: never[] = [];

const SERVINGS = 6;

/** This week's menu, for customers who have cancelled: it may bring them back. */
const useUpcomingMenu = (subscriptions: readonly CustomerSubscription[]) => {
  const week = useCurrentWeek();
  const [first] = subscriptions;
  return useDeliveryMenuByWeek(
    {
      week,
      subscription: first?.id ?? '',
      servings: SERVINGS,
      sku: first?.product?.sku ?? '',
      customerPlanId: first?.customerPlanId ?? '',
    },
    { enabled: isSubscriptionCancelled(subscriptions) },
  );
};

/** All data of the home. Other screens that ask for the same get it from the same caches. */
export const useRTEHomeRepository = () => {
  const customer = useCustomerInfo({});
  const subscribed = useCustomerSubscriptions({});
  const subscriptions = subscribed.data?.items ?? noSubscriptions;
  const menu = useUpcomingMenu(subscriptions);
  // The feed's header reads these banners from the cache. Requested only there, they would push the cards down.
  useMerchCarouselBannersData();
  const { deliveries, isLoadingDeliveries, hasDeliveriesError, hasBenefitsError } = useEnrichedDeliveriesData();

  return {
    deliveries,
    isLoadingDeliveries,
    hasDeliveriesError,
    customerInfo: customer.data,
    isLoadingCustomerInfo: customer.isLoading,
    subscriptions,
    isLoadingSubscriptions: subscribed.isLoading,
    upcomingMenu: menu.data,
    isLoadingUpcomingMenu: menu.isLoading,
    isLoadingRteHome: customer.isLoading || subscribed.isLoading || menu.isLoading || isLoadingDeliveries,
    hasError: customer.isError || subscribed.isError || menu.isError || hasDeliveriesError || hasBenefitsError,
  };
};
