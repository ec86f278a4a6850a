import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import { MealSelectionDoneType, NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { useRefetchDeliveries } from '@shop/deliveries/useRefetchDeliveries';
import { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import type { OrderConfirmationParams } from '@shop/navigation/StoreStackParamsList';
import { useStoreNavigation } from '@shop/navigation/useStoreNavigation';
import { useUpsellNavigation } from '@shop/navigation/useUpsellNavigation';
import { returnToStorefront } from '@shop/storefront/returnToStorefront';
import { OrderConfirmation } from './OrderConfirmation';

interface Props {
  route: { params: OrderConfirmationParams };
}

/** The last screen of an order at ready-to-eat brands. */
export const OrderConfirmationModule = ({ route: { params } }: Props) => {
  const { weekId } = params;
  const navigation = useStoreNavigation();
  const refetchDeliveries = useRefetchDeliveries();
  const { navigateToUpsell } = useUpsellNavigation({
    hideNavBarOnStorefront: true,
    sourceScreen: HomeStackRoutes.Homefront,
  });

  const leave = () => {
    if (navigation.getState().index > 0) navigation.popToTop();
  };
  const finish = async () => {
    // So that the home already shows the new order when the customer gets there.
    await refetchDeliveries();
    // Meanwhile the customer may have pressed "Change", and isn't done with the order.
    if (!navigation.isFocused()) return;
    leave();
    const type = MealSelectionDoneType.ReadyToEatDone;
    NavigationDataAccess.events.openPostMealSelectionFlow({ type, week: weekId }).catch(console.error);
  };
  const changeMeals = () => {
    leave();
    returnToStorefront(navigation, { selectedWeek: weekId });
  };
  const changeAddons = () => {
    leave();
    navigateToUpsell({ weekId });
  };

  return (
    <DefaultScreenProvider moduleType="screen" moduleName="order-confirmation" squad="cart-experience">
      <OrderConfirmation weekId={weekId} onClose={finish} onChangeMeals={changeMeals} onChangeAddons={changeAddons} />
    </DefaultScreenProvider>
  );
};
