/*
 * Sends the analytics events of the country selection. Mounting the hook reports the opened screen
 * by itself, while a choice is reported when the caller runs the returned function. Both events
 * share the fields in common.
 */
import type { Locale } from '@bridge/countries';
import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { useEffect, useEffectEvent } from 'react';

const { Firebase, Adjust, Statsig } = AnalyticsEventDestination;

const common = {
  eventCategory: 'countrySelection',
  screenName: 'Country Selection Screen',
  tribe: Tribe.Conversions,
};

/** Reports that the screen has opened, and returns the functions for all other events. */
export const useCountrySelectionAnalytics = () => {
  const trackEvent = useTrackEvent();

  // An effect event reads the latest trackEvent without being a dependency, so a new trackEvent
  // doesn't report the screen again.
  const trackScreenShow = useEffectEvent(() =>
    trackEvent({
      ...common,
      eventName: 'CountrySelection_ScreenShow',
      eventAction: 'pageView',
      eventLabel: 'QLMB | Onboarding | Country Selection Screen',
    }),
  );
  useEffect(() => trackScreenShow(), []);

  // Call it with the locale from before the change; without one, previousCountry becomes
  // 'not_set'. Both parameters carry locales such as en-CA, not countries.
  const trackCountrySelection = (previousLocale: Locale | undefined, newLocale: Locale) =>
    trackEvent(
      {
        ...common,
        eventName: 'CountrySelection',
        eventAction: 'click',
        eventLabel: 'QLMB | Onboarding | Select Country Button',
      },
      { previousCountry: previousLocale ?? 'not_set', newCountry: newLocale },
      [Firebase, Adjust, Statsig],
    );

  return { trackCountrySelection };
};
