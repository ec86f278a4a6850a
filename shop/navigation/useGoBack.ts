import { StackActions } from '@react-navigation/native';
import { findRouteWeek } from './findRouteWeek';
import { StoreStackRoutes } from './storeStackRoutes';
import { useStoreNavigation } from './useStoreNavigation';

/** Leads back to the screen below, or to the week's storefront where the host opened the stack on this very screen. */
export const useGoBack = () => {
  const navigation = useStoreNavigation();

  return () => {
    if (navigation.canGoBack()) return navigation.goBack();
    navigation.dispatch(({ routes }) =>
      StackActions.replace(StoreStackRoutes.Storefront, { selectedWeek: findRouteWeek(routes) }),
    );
  };
};
