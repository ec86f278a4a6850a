import { GetCartForSelectedWeekDocument, GetStoreInitialDataDocument } from '@graphql';
import { afterInteractions } from '@libs/afterInteractions';
import { prepareQuery } from '@libs/network/graphql/client';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { usePlanToShopFor } from '@shop/deliveries/usePlanToShopFor';
import type { StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import type { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { ProvisionalListing } from '@shop/product-listing/ProvisionalListing';
import { useEffect } from 'react';
import { Storefront } from './Storefront';
import { useWeekRequest } from './useWeekRequest';

type Props = NativeStackScreenProps<StoreStackParamsList, StoreStackRoutes.Storefront>;

const prepareQueries = () => [GetStoreInitialDataDocument, GetCartForSelectedWeekDocument].forEach(prepareQuery);

/** Opens the store once it is known whose it is, and on which week. */
export const StorefrontModule = ({ route: { params } }: Props) => {
  const { planId, subscriptionId, isMissing, askAgain } = usePlanToShopFor();
  const { request, hasFailed, retry } = useWeekRequest(subscriptionId, params);

  // Both follow as soon as the week is known.
  useEffect(() => afterInteractions(prepareQueries), []);

  if (planId && subscriptionId && request) return <Storefront params={params} selectedWeek={request} />;
  return <ProvisionalListing hasFailed={isMissing || hasFailed} onRetry={isMissing ? askAgain : retry} />;
};
