import { StackActions } from '@react-navigation/native';
import type { StorefrontParams } from './StoreStackParamsList';
import { StoreStackRoutes } from './storeStackRoutes';
import { useStoreNavigation } from './useStoreNavigation';

/** Leads back to the screen below, or to the storefront where the host opened the stack on this very screen. */
export const useGoBack = () => {
  const navigation = useStoreNavigation();

  return (storefront?: StorefrontParams) => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.dispatch(StackActions.replace(StoreStackRoutes.Storefront, storefront));
  };
};
