import { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import { useUpsellNavigation } from '@shop/navigation/useUpsellNavigation';

/** From the home to the add-ons of a week. */
export const useHomeUpsell = () =>
  useUpsellNavigation({ hideNavBarOnStorefront: true, sourceScreen: HomeStackRoutes.Homefront });
