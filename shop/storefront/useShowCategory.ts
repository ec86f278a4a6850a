import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { useRoute } from '@react-navigation/native';
import { MARKET_CATEGORY } from '../navigation/storeLinks';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import { useStoreNavigation } from '../navigation/useStoreNavigation';
import { useUpsellNavigation } from '../navigation/useUpsellNavigation';
import { returnToStorefront } from './returnToStorefront';
import { openCategory } from './useStorefrontStore';

/** The way to a category of a week, from any shopping screen. */
export const useShowCategory = (week?: string) => {
  const navigation = useStoreNavigation();
  const { name } = useRoute();
  const isReadyToEat = useIsReadyToEat();
  const { navigateToUpsell } = useUpsellNavigation();

  return (categoryId?: string, subcategoryId?: string) => {
    // Ready-to-eat brands show add-ons on a screen of their own, and a customer who is on it stays there.
    if (categoryId === MARKET_CATEGORY && (isReadyToEat || name === StoreStackRoutes.Upsell)) {
      navigateToUpsell({ weekId: week, preSelectedSubcategory: subcategoryId });
      return;
    }
    if (name === StoreStackRoutes.Storefront) openCategory(categoryId, subcategoryId);
    else returnToStorefront(navigation, { selectedWeek: week, categoryId, preSelectedSubcategory: subcategoryId });
  };
};
