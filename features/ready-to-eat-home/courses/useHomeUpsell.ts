import { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import { useUpsellNavigation } from '@shop/navigation/useUpsellNavigation';

/** Opens the add-on market from the home. */
export const useHomeUpsell = () =>
  useUpsellNavigation({ hideNavBarOnStorefront: true, sourceScreen: HomeStackRoutes.Homefront });
