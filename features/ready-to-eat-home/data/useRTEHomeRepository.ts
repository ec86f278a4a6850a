import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import { useMerchCarouselBannersData } from '@shop/merch-banners/useMerchCarouselBannersData';
import { useEnrichedDeliveriesData } from './useEnrichedDeliveriesData';
import { useUpcomingMenu } from './useUpcomingMenu';

const noSubscriptions: never[] = [];

/** Everything that the home shows. Other screens that ask for the same share the answers. */
export const useRTEHomeRepository = () => {
  const customer = useCustomerInfo({});
  const subscribed = useCustomerSubscriptions({});
  const subscriptions = subscribed.data?.items ?? noSubscriptions;
  const menu = useUpcomingMenu(subscriptions);
  // Asked for with the rest: the feed would jump if they were missing, or late.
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
