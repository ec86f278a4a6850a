import {
  AnalyticsEventDestination,
  type AnalyticsParameters,
  Tribe,
} from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';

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
  const { trackAnalyticsEvent } = useAnalyticsTracker();

  const send = (
    [kind, eventName, eventAction]: readonly [string, string, string],
    { bannerId, bannerType }: TrackedBanner,
    parameters: AnalyticsParameters,
  ) => {
    trackAnalyticsEvent({
      defaultParams: {
        eventName,
        eventAction,
        eventCategory: CATEGORY,
        eventLabel: bannerType,
        screenName: 'Home',
        tribe: Tribe.Conversions,
      },
      parameters: {
        event_category: CATEGORY,
        event_action: eventAction,
        event_label: bannerType,
        banner_type: bannerType,
        banner_id: bannerId,
        ...parameters,
      },
      destinations: [AnalyticsEventDestination.Firebase],
    }).catch((error) => console.error(`Error tracking banner ${kind}:`, error));
  };
  const describe = ({ bannerTitle, navigationUrl }: TrackedBanner) => ({
    banner_title: bannerTitle,
    navigation_url: navigationUrl,
  });

  return {
    trackBannerDisplay: (banner: TrackedBanner) => {
      if (reported.has(banner.bannerId)) return;
      reported.add(banner.bannerId);
      send(['display', 'Navigation_HomeBannerDisplay', 'View'], banner, describe(banner));
    },
    trackBannerClick: (banner: TrackedBanner) =>
      send(['click', 'Navigation_HomeBannerCTAClick', 'Click'], banner, describe(banner)),
    trackBannerSwipe: ({ swipeDirection, ...banner }: Swipe) =>
      send(['swipe', 'Navigation_HomeBannerSwipe', 'Swipe'], banner, { swipe_action: swipeDirection }),
  };
};
