import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { useMealSelection } from '../selection/useMealSelection';
import { useMealSelectionInfo } from '../selection/useMealSelectionInfo';
import { getCallToAction } from './getCallToAction';
import type { FloatingStoreButtonScreen } from './useFloatingStoreButtonConfiguration';
import { useIsUpsellingEnabled } from './useIsUpsellingEnabled';

interface Options {
  screen: FloatingStoreButtonScreen;
  isSkippedWeek: boolean;
  hasVisitedUpsell: boolean;
}

/** Whether the count has ever differed from the first one above 0: before that, the cart is still loading. */
const useHasItemCountChanged = (count: number): boolean => {
  const [baseline, setBaseline] = useState(count);
  const [hasChanged, setHasChanged] = useState(false);

  if (count !== baseline && !hasChanged) {
    if (baseline === 0) setBaseline(count);
    else setHasChanged(true);
  }
  return hasChanged;
};

/** What the button says, and whether it may be pressed. */
export const useFloatingStoreButtonState = ({ screen, isSkippedWeek, hasVisitedUpsell }: Options) => {
  const { translateRaw } = useT9n('store');
  const isReadyToEat = useIsReadyToEat();
  const isUpsellingEnabled = useIsUpsellingEnabled();
  const isSaving = useMealSelection((state) => state.isSaving);
  const info = useMealSelectionInfo();

  const isBelowMinimum = info?.isBelowMinimum ?? false;
  const totalItemsInCart = info ? info.totalMealKitItemsSize + info.totalAddonsItemsSize : 0;
  const { key, params } = getCallToAction({
    screen,
    isSkippedWeek,
    isBelowMinimum,
    mealsNeededToReachMinimum: info?.mealsNeededToReachMinimum ?? 0,
    isUpsellNext: isUpsellingEnabled && !hasVisitedUpsell,
    isReadyToEat,
    hasItemCountChanged: useHasItemCountChanged(totalItemsInCart),
  });

  return { ctaText: translateRaw(key, params), isCTADisabled: isBelowMinimum || isSaving, totalItemsInCart };
};
