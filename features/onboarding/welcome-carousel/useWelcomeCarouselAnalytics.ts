import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';
import { useEffect, useEffectEvent } from 'react';

const { Firebase, Adjust, Statsig } = AnalyticsEventDestination;

/** Reports that the screen opens; the rest when told to. */
export const useWelcomeCarouselAnalytics = () => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();

  const send = (event: string, eventAction: string, subject: string, destinations = [Firebase, Adjust, Statsig]) =>
    void trackAnalyticsEvent({
      defaultParams: {
        eventName: `Onboarding_${event}`,
        eventCategory: 'onboarding',
        eventAction,
        eventLabel: `QLMB | Onboarding | ${subject}`,
        screenName: 'Onboarding Carousel',
        tribe: Tribe.Conversions,
      },
      destinations,
    });

  const trackScreenShow = useEffectEvent(() =>
    send('CarouselScreenShow', 'pageView', 'WelcomeCarousel Screen', [Firebase]),
  );
  useEffect(() => trackScreenShow(), []);

  return {
    trackSignupClick: () => send('Signup', 'signup', 'Signup Button'),
    trackLoginClick: () => send('Login', 'login', 'Login Button'),
    trackCountrySelectorCTAClick: () => send('CountrySelectorCTA', 'click', 'Country Selector CTA'),
  };
};
