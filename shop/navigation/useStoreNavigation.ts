/*
 * Binds React Navigation's hook to the store's parameter list, so the compiler checks what each
 * route is given.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { StoreStackParamsList } from './StoreStackParamsList';

export type StoreNavigation = NativeStackNavigationProp<StoreStackParamsList>;

/** The navigation of any shopping screen: `navigate(StoreStackRoutes.ProductDetails, { productId })`. */
export const useStoreNavigation = () => useNavigation<StoreNavigation>();
