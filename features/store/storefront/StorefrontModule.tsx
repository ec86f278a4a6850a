import { ScreenState } from '@app/screen-state/ScreenState';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { usePlanToShopFor } from '@shop/deliveries/usePlanToShopFor';
import { ProvisionalScreen } from '@shop/navigation/ProvisionalScreen';
import type { StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import type { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { ProductListingError } from '@shop/product-listing/ProductListingError';
import { Storefront } from './Storefront';
import { useWeekRequest } from './useWeekRequest';

type Props = NativeStackScreenProps<StoreStackParamsList, StoreStackRoutes.Storefront>;

/** Opens the store once it is known whose it is, and on which week. */
export const StorefrontModule = ({ route: { params } }: Props) => {
  const { planId, subscriptionId, isMissing, askAgain } = usePlanToShopFor();
  const { request, hasFailed, retry } = useWeekRequest(subscriptionId, params);

  if (planId && subscriptionId && request) return <Storefront params={params} selectedWeek={request} />;
  return (
    <ProvisionalScreen>
      {isMissing || hasFailed ? (
        <ProductListingError onRetry={isMissing ? askAgain : retry} />
      ) : (
        <ScreenState isLoading />
      )}
    </ProvisionalScreen>
  );
};
