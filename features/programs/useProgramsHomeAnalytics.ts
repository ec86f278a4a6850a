import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';
import { useEffect } from 'react';
import { SCREEN_NAME } from './constants';

const screenView = {
  defaultParams: {
    eventName: 'ProgramsHome_ScreenShow',
    eventCategory: 'programsHome',
    eventAction: 'pageView',
    eventLabel: `QLMB | Programs | ${SCREEN_NAME}`,
    screenName: SCREEN_NAME,
    tribe: Tribe.RTEExpansion,
  },
  destinations: [AnalyticsEventDestination.Firebase],
};

/** Reports that the dashboard's screen has been opened. */
export const useProgramsHomeAnalytics = () => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();
  useEffect(() => void trackAnalyticsEvent(screenView), [trackAnalyticsEvent]);
};
