import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import type { CookbookEvent } from './cookbookEvents';

export const useTrackCookbookEvent = () => {
  const trackEvent = useTrackEvent();
  return (event: CookbookEvent) => {
    const { defaultParams, parameters, destinations } = event.createAnalyticsEvent();
    trackEvent(defaultParams, parameters, destinations);
  };
};
