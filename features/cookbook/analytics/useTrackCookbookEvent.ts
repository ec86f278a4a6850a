import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';
import type { CookbookEvent } from './cookbookEvents';

/** Nobody waits for an event, and a failed one is logged by the tracker. */
export const useTrackCookbookEvent = () => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();
  return (event: CookbookEvent) => void trackAnalyticsEvent(event.createAnalyticsEvent());
};
