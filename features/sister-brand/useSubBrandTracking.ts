import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { useEffect, useEffectEvent } from 'react';

const ENTRY_POINT = 'SubBrand_WebviewEntryPoint';
const RETURN_TO_MEALS = 'SubBrand_ReturnToKorvaneMeals';
const LABEL = 'KORVANE_FORM';

export const useSubBrandTracking = () => {
  const trackEvent = useTrackEvent();

  const send = (eventCategory: string, eventAction: string) =>
    trackEvent(
      {
        eventName: ENTRY_POINT,
        eventCategory,
        eventAction,
        eventLabel: LABEL,
        screenName: 'Korvane Form',
        tribe: Tribe.RTEExpansion,
      },
      {
        brand: AppConfigDataAccess.queries.peekAppConfig()?.brand,
        screen: LABEL,
        event_category: eventCategory,
        event_action: eventAction,
        event_label: LABEL,
      },
    );

  return {
    trackOpenKorvaneFormWebView: (action: 'impression' | 'click') => send(ENTRY_POINT, action),
    trackReturnToKorvaneMeals: () => send(RETURN_TO_MEALS, 'click'),
  };
};

/** Tracks that the customer sees a way to the sister brand, and again if the app's brand changes meanwhile. */
export const useSubBrandImpression = () => {
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  const { trackOpenKorvaneFormWebView } = useSubBrandTracking();

  const report = useEffectEvent(() => trackOpenKorvaneFormWebView('impression'));
  useEffect(() => {
    if (brand) report();
  }, [brand]);
};
