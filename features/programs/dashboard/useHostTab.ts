import { useHostTabChange } from '@bridge/repositories/hostSignals';
import { useRef } from 'react';

export const HOME_TAB = 'home';

/** Where the customer is in the host app. */
export const useHostTab = () => {
  const hostTab = useRef(HOME_TAB);
  useHostTabChange((tab) => {
    hostTab.current = tab;
  });
  return hostTab;
};
