import { SharedModulesEventEmitter } from '@bridge/events';
import { useEffect, useState } from 'react';

/** Whether the host has asked for the pop-up since the customer last closed it. */
export const useShouldOpenKorvanePopUp = () => {
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    // Several may be mounted: each ends its own subscription only.
    const subscription = SharedModulesEventEmitter.addListener('openKorvaneFormPopUp', () => setIsVisible(true));
    return () => subscription.remove();
  }, []);

  return [isVisible, setIsVisible] as const;
};
