import { useIsActing } from '@app/acting-instance/useIsActing';
import { useToastStore } from '@app/toast/toastStore';
import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import { useStoreNavigation } from '../navigation/useStoreNavigation';
import { isClosedSelector } from '../selection/selectors';
import { useMealSelection } from '../selection/useMealSelection';
import { openWeek, useStorefrontStore } from '../storefront/useStorefrontStore';

/** Closes the screen. The store goes on with the next week, whose box would pass for this one's. */
const useLeave = () => {
  const navigation = useStoreNavigation();
  const { key } = useRoute();
  return () => {
    // The toast that says that the last change came too late would end when the next screen sets its anchor.
    useToastStore.setState({ anchorRef: null });
    navigation.dispatch(({ routes, ...state }) => {
      const others = routes.filter((route) => route.key !== key);
      const hasStore = others.some(({ name }) => name === StoreStackRoutes.Storefront);
      const left = hasStore ? others : [...others, { name: StoreStackRoutes.Storefront }];
      return CommonActions.reset({ ...state, routes: left, index: left.length - 1 });
    });
  };
};

/**
 * For every shopping screen. All mounted roots share one open week and its box. This opens the screen's week, also when the
 * customer comes back from a root that has opened another, and closes the screen once its week has closed or is no longer
 * listed; with `needsList`, also if it never was. The storefront shows whichever week is open, and names none.
 */
export const useKeepWeekOpen = (weekId?: string, { needsList = false } = {}) => {
  const leave = useLeave();
  const isActing = useIsActing('open-week');
  const weeks = useStorefrontStore(({ availableWeeks }) => availableWeeks);
  const hasClosed = useMealSelection((state) => isClosedSelector(state) && state.owner.weekId === weekId);
  const isListed = weeks.some(({ id }) => id === weekId);
  const wasListed = useRef(needsList);

  useEffect(() => {
    if (isActing && isListed && weekId) openWeek(weekId);
  }, [isActing, isListed, weekId]);

  const follow = useEffectEvent(() => {
    if (!weekId) return;
    if (hasClosed) leave();
    else if (isListed) wasListed.current = true;
    // A store that starts anew lists none for a moment.
    else if (wasListed.current && weeks.length > 0) leave();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the list changes.
  useEffect(() => follow(), [weeks, hasClosed]);

  return {
    /** Whether the store lists the week. It can't be opened otherwise. */
    isListed,
    /** Whether the store shows this week, or none yet. */
    isOpen: useStorefrontStore(({ selectedWeekId }) => !selectedWeekId || selectedWeekId === weekId),
  };
};
