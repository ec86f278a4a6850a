import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useDrawerTracking } from './useDrawerTracking';

/** Tells when the drawer's content comes and goes; both events are about the product that was opened. */
export const TrackCustomizationDrawerAnalyticsWrapper = ({ children }: PropsWithChildren) => {
  const { trackCustomizationDrawerOpen, trackCustomizationDrawerClose } = useDrawerTracking();
  const trackOpen = useEffectEvent(() => {
    trackCustomizationDrawerOpen();
    return trackCustomizationDrawerClose;
  });
  useEffect(() => trackOpen(), []);
  return children;
};
