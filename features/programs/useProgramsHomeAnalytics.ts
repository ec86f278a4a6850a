import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { useEffect, useEffectEvent } from 'react';
import { SCREEN_NAME } from './constants';

const screenView = {
  eventName: 'ProgramsHome_ScreenShow',
  eventCategory: 'programsHome',
  eventAction: 'pageView',
  eventLabel: `QLMB | Programs | ${SCREEN_NAME}`,
  screenName: SCREEN_NAME,
  tribe: Tribe.RTEExpansion,
};

/** Reports that the dashboard's screen has been opened. */
export const useProgramsHomeAnalytics = () => {
  const trackEvent = useTrackEvent();
  const trackOpening = useEffectEvent(() => trackEvent(screenView));
  useEffect(() => trackOpening(), []);
};
