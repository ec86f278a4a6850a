import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { usePlanToShopFor } from '@shop/deliveries/usePlanToShopFor';
import type { StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import type { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { ProvisionalListing } from '@shop/product-listing/ProvisionalListing';
import { Storefront } from './Storefront';
import { useWeekRequest } from './useWeekRequest';

type Props = NativeStackScreenProps<StoreStackParamsList, StoreStackRoutes.Storefront>;

/** Opens the store once it is known whose it is, and on which week. */
export const StorefrontModule = ({ route: { params } }: Props) => {
  const { planId, subscriptionId, isMissing, askAgain } = usePlanToShopFor();
  const { request, hasFailed, retry } = useWeekRequest(subscriptionId, params);

  if (planId && subscriptionId && request) return <Storefront params={params} selectedWeek={request} />;
  return <ProvisionalListing hasFailed={isMissing || hasFailed} onRetry={isMissing ? askAgain : retry} />;
};
