import type { WebViewProps } from '@app/web-view/WebView';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { useTracer } from '@libs/observability/useTracer';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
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

/** What the page reports once the customer has saved a choice of meals; undefined for its other messages. */
const readSavedSelection = (message: string) => {
  const { type, payload } = JSON.parse(message);
  return type === 'track' && payload?.event_name === 'SelectMeals_Submit' ? payload : undefined;
};

/** Reports that the dashboard's screen has opened, and gives the callback that traces what its page reports. */
export const useProgramsHomeAnalytics = () => {
  const trackEvent = useTrackEvent();
  const { createEventSpan } = useTracer();
  const trackOpening = useEffectEvent(() => trackEvent(screenView));
  useEffect(() => trackOpening(), []);

  const trackMealSelectionsSaved: WebViewProps['onMessageCallback'] = ({ nativeEvent }) => {
    try {
      const selection = readSavedSelection(nativeEvent.data);
      if (selection) createEventSpan(SPAN_KEYS.USER_ACTION, 'select_meals_submit', selection);
    } catch (error) {
      const reason = error instanceof Error ? error.message : String(error);
      createEventSpan(SPAN_KEYS.WEBVIEW_MESSAGE_ERROR, 'webview_error_message', { error: reason });
    }
    return { shouldContinue: true };
  };
  return { trackMealSelectionsSaved };
};
