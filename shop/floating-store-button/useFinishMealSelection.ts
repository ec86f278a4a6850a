import { MealSelectionDoneType, NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import { useStoreNavigation } from '../navigation/useStoreNavigation';
import { useStorefrontStore } from '../storefront/useStorefrontStore';

/** The end of the customer's shopping: ready meals are confirmed here, meal kits by the host. */
export const useFinishMealSelection = (weekId?: string) => {
  const navigation = useStoreNavigation();
  const isReadyToEat = useIsReadyToEat();

  return () => {
    if (!weekId) return;
    useStorefrontStore.getState().clearFilters();
    if (isReadyToEat) return navigation.navigate(StoreStackRoutes.OrderConfirmation, { weekId });
    if (navigation.getState().index > 0) navigation.popToTop();
    const type = MealSelectionDoneType.MealKitDone;
    NavigationDataAccess.events.openPostMealSelectionFlow({ type, week: weekId }).catch(console.error);
  };
};
