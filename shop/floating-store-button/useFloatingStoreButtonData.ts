import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import { useStoreNavigation } from '../navigation/useStoreNavigation';
import { useMealSelection } from '../selection/useMealSelection';
import { isSelectedWeekSkipped, useStorefrontStore } from '../storefront/useStorefrontStore';
import { isMeantForAnother } from './isMeantForAnother';
import { useFloatingStoreButtonAnalytics } from './useFloatingStoreButtonAnalytics';
import type { FloatingStoreButtonScreen } from './useFloatingStoreButtonConfiguration';
import { useFloatingStoreButtonNavigation } from './useFloatingStoreButtonNavigation';
import { useFloatingStoreButtonState } from './useFloatingStoreButtonState';

/** Everything that the button shows and does on a screen. */
export const useFloatingStoreButtonData = (screen: FloatingStoreButtonScreen, weekId?: string) => {
  const navigation = useStoreNavigation();
  const { key } = useRoute();
  const selectedWeekId = useStorefrontStore((state) => weekId ?? state.selectedWeekId);
  const isSkippedWeek = useStorefrontStore(isSelectedWeekSkipped);
  const seamlessDowngraded = useMealSelection((state) => state.seamlessDowngraded);
  // Read once: the screens below this one stay the same while it is open.
  const [hasVisitedUpsell] = useState(() =>
    navigation.getState().routes.some(({ name }) => name === StoreStackRoutes.Upsell),
  );

  const state = useFloatingStoreButtonState({ screen, isSkippedWeek, hasVisitedUpsell });
  const { trackCTAClick, trackOrderSummaryMainCtaClicked } = useFloatingStoreButtonAnalytics(screen, selectedWeekId);
  const { handlePrimaryCTAPress, handleCartPress, isExecutingPrimaryCTAOnPress } = useFloatingStoreButtonNavigation({
    screen,
    selectedWeekId,
    isSkippedWeek,
    seamlessDowngraded,
    hasVisitedUpsell,
    trackOrderSummaryMainCtaClicked,
  });

  const isDoubleTap = () => isMeantForAnother(navigation.getState().key, key);

  return {
    ...state,
    isSkippedWeek,
    isExecutingPrimaryCTAOnPress,
    handleCartPress: () => {
      if (!isDoubleTap()) handleCartPress();
    },
    handlePrimaryCTAPress: () => {
      if (isDoubleTap()) return;
      trackCTAClick(useMealSelection.getState().wasSelectionChanged);
      return handlePrimaryCTAPress();
    },
  };
};
