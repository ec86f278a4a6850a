import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ProductDetailsParams, StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { useStoreNavigation } from '@shop/navigation/useStoreNavigation';

/**
 * Opens the details of a product in the cart. Plan and week come from the route: the cart's data changes with each
 * save, and every row that reads it would draw again.
 */
export const useOpenProduct = () => {
  const navigation = useStoreNavigation();
  const { planId, deliveryId } = useRoute<RouteProp<StoreStackParamsList, StoreStackRoutes.Cart>>().params;
  return (product: Pick<ProductDetailsParams, 'productId' | 'source' | 'position'>) =>
    // `push` would open the details twice at two quick presses.
    navigation.navigate(StoreStackRoutes.ProductDetails, { ...product, planId, deliveryId });
};
