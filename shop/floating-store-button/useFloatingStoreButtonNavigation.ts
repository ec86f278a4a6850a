import { PlanDataAccess } from '@bridge/repositories/plan';
import { useRoute } from '@react-navigation/native';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import { useStoreNavigation } from '../navigation/useStoreNavigation';
import { useUpsellNavigation } from '../navigation/useUpsellNavigation';
import { seamlessInterception } from '../selection/interceptions';
import { returnToStorefront } from '../storefront/returnToStorefront';
import { useFinishMealSelection } from './useFinishMealSelection';
import {
  type FloatingStoreButtonScreen,
  useFloatingStoreButtonConfiguration,
} from './useFloatingStoreButtonConfiguration';
import { useIsUpsellingEnabled } from './useIsUpsellingEnabled';
import { useUnskipWeek } from './useUnskipWeek';

interface Options {
  screen: FloatingStoreButtonScreen;
  selectedWeekId?: string;
  isSkippedWeek: boolean;
  /** The last save made the box smaller than the plan's, and the customer has not been asked about it yet. */
  seamlessDowngraded: boolean;
  hasVisitedUpsell: boolean;
  trackOrderSummaryMainCtaClicked: (previousRoute?: string) => void;
}

/** What a press on the button or on the cart does. */
export const useFloatingStoreButtonNavigation = ({
  screen,
  selectedWeekId,
  isSkippedWeek,
  seamlessDowngraded,
  hasVisitedUpsell,
  trackOrderSummaryMainCtaClicked,
}: Options) => {
  const navigation = useStoreNavigation();
  const { key } = useRoute();
  const { data: planId } = PlanDataAccess.queries.usePlanId();
  const { showCartCTA, showOnlyCartCTA } = useFloatingStoreButtonConfiguration(screen);
  const isUpsellingEnabled = useIsUpsellingEnabled();
  const { navigateToUpsell } = useUpsellNavigation();
  const finish = useFinishMealSelection(selectedWeekId);

  const handleCartPress = () => {
    if (!planId || !selectedWeekId || !showCartCTA) return;
    navigation.navigate(StoreStackRoutes.Cart, { planId, deliveryId: selectedWeekId });
  };
  const { unskipWeek, isUnskipping } = useUnskipWeek({ weekId: selectedWeekId, onViewCart: handleCartPress });

  const agreesToSmallerBox = () =>
    seamlessInterception(seamlessDowngraded).then(
      () => true,
      () => false,
    );

  const leaveStorefront = async () => {
    if (!(await agreesToSmallerBox())) return;
    if (!isUpsellingEnabled) finish();
    else if (selectedWeekId) navigateToUpsell({ weekId: selectedWeekId });
  };

  const leaveCart = async () => {
    const { routes } = navigation.getState();
    trackOrderSummaryMainCtaClicked(routes[routes.findIndex((route) => route.key === key) - 1]?.name);
    if (hasVisitedUpsell) return finish();
    if (!(await agreesToSmallerBox())) {
      return returnToStorefront(navigation, { selectedWeek: selectedWeekId });
    }
    if (!isUpsellingEnabled) return finish();
    if (!selectedWeekId) return;
    // The cart is closed first: the way back from the add-ons leads to the screen below it.
    if (navigation.canGoBack()) navigation.goBack();
    navigateToUpsell({ weekId: selectedWeekId });
  };

  const handlePrimaryCTAPress = () => {
    if (isSkippedWeek) return unskipWeek();
    if (screen === StoreStackRoutes.Storefront) return leaveStorefront();
    if (screen === StoreStackRoutes.Cart) return leaveCart();
    if (screen === StoreStackRoutes.Upsell) return showOnlyCartCTA ? handleCartPress() : finish();
  };

  return {
    handlePrimaryCTAPress,
    handleCartPress,
    isExecutingPrimaryCTAOnPress: isUnskipping,
  };
};
