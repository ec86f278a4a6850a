/*
 * Sends the display, click and swipe events of home banners through one shared sender. Displays
 * pass through a set at module level, so they are counted once per banner id until the app's
 * JavaScript restarts, even across remounts. Clicks and swipes are sent each time.
 */
import { type AnalyticsParameters, Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';

export interface TrackedBanner {
  bannerId: string;
  bannerType: string;
  bannerTitle: string;
  navigationUrl: string;
}

interface Swipe extends TrackedBanner {
  swipeDirection: 'right' | 'left';
}

const CATEGORY = 'HomeBanner';

/** Banners that were seen: each counts once, however often a carousel passes it. */
const reported = new Set<string>();

export const useMerchBannerAnalytics = () => {
  const trackEvent = useTrackEvent();

  // The banner's type and id go with every event; `parameters` is spread last, so a key repeated
  // there would win.
  const send = (
    [eventName, eventAction]: readonly [string, string],
    { bannerId, bannerType }: TrackedBanner,
    parameters: AnalyticsParameters,
  ) => {
    trackEvent(
      {
        eventName,
        eventAction,
        eventCategory: CATEGORY,
        eventLabel: bannerType,
        screenName: 'Home',
        tribe: Tribe.Conversions,
      },
      {
        event_category: CATEGORY,
        event_action: eventAction,
        event_label: bannerType,
        banner_type: bannerType,
        banner_id: bannerId,
        ...parameters,
      },
    );
  };
  const describe = ({ bannerTitle, navigationUrl }: TrackedBanner) => ({
    banner_title: bannerTitle,
    navigation_url: navigationUrl,
  });

  return {
    trackBannerDisplay: (banner: TrackedBanner) => {
      if (reported.has(banner.bannerId)) return;
      // Recorded before sending, so a repeated id returns early above.
      reported.add(banner.bannerId);
      send(['Navigation_HomeBannerDisplay', 'View'], banner, describe(banner));
    },
    trackBannerClick: (banner: TrackedBanner) =>
      send(['Navigation_HomeBannerCTAClick', 'Click'], banner, describe(banner)),
    // The direction is split off and sent as `swipe_action`; title and address are left out here.
    trackBannerSwipe: ({ swipeDirection, ...banner }: Swipe) =>
      send(['Navigation_HomeBannerSwipe', 'Swipe'], banner, { swipe_action: swipeDirection }),
  };
};
