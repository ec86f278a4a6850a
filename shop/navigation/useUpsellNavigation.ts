import type { UpsellParams } from './StoreStackParamsList';
import { StoreStackRoutes } from './storeStackRoutes';
import { useStoreNavigation } from './useStoreNavigation';

type Options = Pick<UpsellParams, 'hideNavBarOnStorefront' | 'sourceScreen'>;
type Target = Pick<UpsellParams, 'weekId' | 'preSelectedSubcategory' | 'widgetSource'>;

/** The way to the add-on market, from wherever the customer is: back to the one that lies below, if there is one. */
export const useUpsellNavigation = ({
  hideNavBarOnStorefront,
  sourceScreen = StoreStackRoutes.Storefront,
}: Options = {}) => {
  const navigation = useStoreNavigation();

  const navigateToUpsell = ({ weekId, preSelectedSubcategory, widgetSource }: Target) =>
    navigation.navigate(
      StoreStackRoutes.Upsell,
      { weekId, hideNavBarOnStorefront, sourceScreen, preSelectedSubcategory, widgetSource },
      { pop: true },
    );
  return { navigateToUpsell };
};
