import { NavigationContainerRefContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

const UNKNOWN = 'UNKNOWN';

/**
 * The route that the customer is on, for events. A component inside a screen gets its own screen's name and is never
 * redrawn for it; one that stands beside the navigator follows the focused route.
 */
export const useScreenName = (): string => {
  const route = use(NavigationRouteContext);
  const container = use(NavigationContainerRefContext);
  const isInScreen = route !== undefined;

  const subscribe = useCallback(
    (onChange: () => void) => (!isInScreen && container?.addListener('state', onChange)) || (() => undefined),
    [isInScreen, container],
  );
  const focused = useSyncExternalStore(subscribe, () => (isInScreen ? undefined : container?.getCurrentRoute()?.name));

  return route?.name ?? focused ?? UNKNOWN;
};
