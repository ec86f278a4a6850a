import { useHostTabChange } from '@bridge/repositories/hostSignals';
import { NavigationBarDataAccess } from '@bridge/repositories/navigationBar';
import { useRef } from 'react';

export const HOME_TAB = 'home';

/** Where the customer is in the host app. Each change of the tab brings the host's bar back, which a page may have hidden. */
export const useHostTab = () => {
  const hostTab = useRef(HOME_TAB);
  useHostTabChange((tab) => {
    NavigationBarDataAccess.events.updateNavbarVisibility(true).catch(() => undefined);
    hostTab.current = tab;
  });
  return hostTab;
};
