import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { MARKET_CATEGORY, StoreCategoryTypes } from '@shop/navigation/storeLinks';
import { useStoreNavigation } from '@shop/navigation/useStoreNavigation';
import { useUpsellNavigation } from '@shop/navigation/useUpsellNavigation';
import { returnToStorefront } from '@shop/storefront/returnToStorefront';

interface Target {
  isAddon?: boolean;
  /** The delivery's week. */
  deliveryId?: string;
}

/** Leads from the cart to more meals or add-ons: to the store, or to the add-on market of ready-to-eat brands. */
export const useUpsellRedirectionAction = ({ isAddon = true, deliveryId }: Target) => {
  const navigation = useStoreNavigation();
  const isReadyToEat = useIsReadyToEat();
  const { navigateToUpsell } = useUpsellNavigation();

  return () => {
    if (isAddon && isReadyToEat) {
      if (navigation.canGoBack()) navigation.goBack();
      navigateToUpsell({ weekId: deliveryId });
      return;
    }
    returnToStorefront(navigation, { categoryId: isAddon ? MARKET_CATEGORY : StoreCategoryTypes.Dinners });
  };
};
