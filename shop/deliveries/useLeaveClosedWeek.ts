import { useToastStore } from '@app/toast/toastStore';
import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import { useStoreNavigation } from '../navigation/useStoreNavigation';
import { isClosedSelector } from '../selection/selectors';
import { useMealSelection } from '../selection/useMealSelection';
import { useStorefrontStore } from '../storefront/useStorefrontStore';

/**
 * Takes a screen away once the week that it is about has closed or left the store's list: the store goes on with the next
 * one, whose box would pass for this one's. One that `needsList` has nothing to show of a week that never was in there.
 */
export const useLeaveClosedWeek = (weekId: string, { needsList = false } = {}) => {
  const navigation = useStoreNavigation();
  const { key } = useRoute();
  const weeks = useStorefrontStore(({ availableWeeks }) => availableWeeks);
  const hasClosed = useMealSelection((state) => isClosedSelector(state) && state.owner.weekId === weekId);
  const wasListed = useRef(needsList);

  const leave = () => {
    // The store's screen must still tell that the last change came too late: another anchor would end the toast.
    useToastStore.setState({ anchorRef: null });
    navigation.dispatch(({ routes, ...state }) => {
      const others = routes.filter((route) => route.key !== key);
      const hasStore = others.some(({ name }) => name === StoreStackRoutes.Storefront);
      const left = hasStore ? others : [...others, { name: StoreStackRoutes.Storefront }];
      return CommonActions.reset({ ...state, routes: left, index: left.length - 1 });
    });
  };

  const follow = useEffectEvent(() => {
    if (hasClosed) return leave();
    // A store that starts anew has none for a moment.
    const { availableWeeks } = useStorefrontStore.getState();
    if (availableWeeks.some(({ id }) => id === weekId)) wasListed.current = true;
    else if (wasListed.current && availableWeeks.length > 0) leave();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the list changes.
  useEffect(() => follow(), [weeks, hasClosed]);
};
