import type { Locale } from '@bridge/countries';
import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';
import { useEffect, useEffectEvent } from 'react';

const { Firebase, Adjust, Statsig } = AnalyticsEventDestination;

const common = {
  eventCategory: 'countrySelection',
  screenName: 'Country Selection Screen',
  tribe: Tribe.Conversions,
};

/** Reports that the screen opens; the rest when told to. */
export const useCountrySelectionAnalytics = () => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();

  const trackScreenShow = useEffectEvent(() =>
    trackAnalyticsEvent({
      defaultParams: {
        ...common,
        eventName: 'CountrySelection_ScreenShow',
        eventAction: 'pageView',
        eventLabel: 'QLMB | Onboarding | Country Selection Screen',
      },
      destinations: [Firebase],
    }),
  );
  useEffect(() => void trackScreenShow(), []);

  const trackCountrySelection = (previousLocale: Locale | undefined, newLocale: Locale) =>
    trackAnalyticsEvent({
      defaultParams: {
        ...common,
        eventName: 'CountrySelection',
        eventAction: 'click',
        eventLabel: 'QLMB | Onboarding | Select Country Button',
      },
      destinations: [Firebase, Adjust, Statsig],
      parameters: { previousCountry: previousLocale ?? 'not_set', newCountry: newLocale },
    });

  return { trackCountrySelection };
};
