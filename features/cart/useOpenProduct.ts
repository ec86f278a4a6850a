import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ProductDetailsParams, StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { useStoreNavigation } from '@shop/navigation/useStoreNavigation';

/**
 * Leads from the cart to one of its products. Plan and week come from the route, which never changes: the cart's own data
 * is new after each save, and every row would redraw with it.
 */
export const useOpenProduct = () => {
  const navigation = useStoreNavigation();
  const { planId, deliveryId } = useRoute<RouteProp<StoreStackParamsList, StoreStackRoutes.Cart>>().params;
  return (product: Pick<ProductDetailsParams, 'productId' | 'source' | 'position'>) =>
    // Unlike `push`, opens it once for two quick presses.
    navigation.navigate(StoreStackRoutes.ProductDetails, { ...product, planId, deliveryId });
};
