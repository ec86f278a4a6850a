import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { use } from 'react';

/**
 * Reads the screen that is shown when an event happens, so that nothing redraws when the customer goes to another. Also
 * for what stands beside the navigator, such as a drawer.
 */
export const useGetRouteName = () => {
  'use memo'; // The compiler doesn't count `use` as a hook: each card's handlers would be new with every render.
  const navigation = use(NavigationContext);
  const container = use(NavigationContainerRefContext);
  return (): string | undefined => {
    const state = navigation?.getState();
    return state ? state.routes[state.index]?.name : container?.getCurrentRoute()?.name;
  };
};
