/*
 * Gives all events of the welcome screen one common shape and sends them through useTrackEvent.
 * The opening is reported by an effect, the clicks when the caller runs the returned functions.
 */
import { AnalyticsEventDestination, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { useEffect, useEffectEvent } from 'react';

const { Firebase, Adjust, Statsig } = AnalyticsEventDestination;

/** Reports that the screen has opened, and returns the functions for all other events. */
export const useWelcomeCarouselAnalytics = () => {
  const trackEvent = useTrackEvent();

  // For example, 'Signup' becomes the name 'Onboarding_Signup'. Events go to all three
  // destinations unless the caller names others, as the screen view does.
  const send = (event: string, eventAction: string, subject: string, destinations = [Firebase, Adjust, Statsig]) =>
    trackEvent(
      {
        eventName: `Onboarding_${event}`,
        eventCategory: 'onboarding',
        eventAction,
        eventLabel: `QLMB | Onboarding | ${subject}`,
        screenName: 'Onboarding Carousel',
        tribe: Tribe.Conversions,
      },
      undefined,
      destinations,
    );

  // An effect event reads the current send without being a dependency. The effect can therefore
  // keep its empty list and doesn't report again on later renders.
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
