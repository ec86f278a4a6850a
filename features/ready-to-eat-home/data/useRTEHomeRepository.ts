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
  const { deliveries, isLoadingDeliveries, hasDeliveriesError } = useEnrichedDeliveriesData();
  // Asked for with the rest: the feed would jump if they were missing, or late.
  useMerchCarouselBannersData();

  return {
    deliveries,
    hasDeliveriesError,
    subscriptions,
    isLoadingCustomerInfo: customer.isLoading,
    upcomingMenu: menu.data,
    isLoadingUpcomingMenu: menu.isLoading,
    // The menu stands below everything else, and is asked for last.
    isLoadingRteHome: customer.isLoading || subscribed.isLoading || isLoadingDeliveries,
  };
};
