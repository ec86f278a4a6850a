/*
 * Translates what the carousel reports into banner events. Items are looked up by carousel id in
 * the mapping, and the events carry the banner's own id. Two refs remember the last page and the
 * last touch between renders without causing new ones.
 */
import { useRef } from 'react';
import type { ViewToken } from 'react-native';
import type { MerchBanner, MerchBannerItem } from './MerchBanner';
import { type TrackedBanner, useMerchBannerAnalytics } from './useMerchBannerAnalytics';

/** A page that changes later than this after a touch was turned by the carousel, not by the customer. */
const MERCH_BANNERS_CAROUSEL_USER_DRAG_TIMEOUT_MS = 2000;

/** The banners that a customer may see, by the id of what the carousel shows. */
type BannerMapping = ReadonlyMap<string, MerchBanner>;

export interface ViewabilityReport {
  viewableItems: ViewToken<MerchBannerItem>[];
  changed: ViewToken<MerchBannerItem>[];
}

const describe = ({ id, type, title, navigationURL }: MerchBanner): TrackedBanner => ({
  bannerId: id,
  bannerType: type,
  bannerTitle: title,
  navigationUrl: navigationURL,
});

export const useMerchBannerAnalyticsHandlers = (mapping: BannerMapping) => {
  const { trackBannerDisplay, trackBannerClick, trackBannerSwipe } = useMerchBannerAnalytics();
  const lastIndex = useRef(0);
  const lastTouch = useRef(0);
  const find = (token?: ViewToken<MerchBannerItem>) => (token?.item ? mapping.get(token.item.id) : undefined);

  const trackMove = (changed: ViewToken<MerchBannerItem>) => {
    const index = changed.index ?? 0;
    if (index === lastIndex.current) return;
    // Going from index 0 to 1 gives "right", from 2 to 0 "left".
    const swipeDirection = index > lastIndex.current ? 'right' : 'left';
    // A drag begun at 10,000 ms still counts at 12,000 but not at 12,001. Before any drag the ref
    // is 0, so no move counts.
    const isOfCustomer = Date.now() - lastTouch.current <= MERCH_BANNERS_CAROUSEL_USER_DRAG_TIMEOUT_MS;
    const banner = find(changed);
    // Updated for automatic moves too, so the next swipe is compared with the latest page.
    lastIndex.current = index;
    if (banner && isOfCustomer) trackBannerSwipe({ ...describe(banner), swipeDirection });
  };

  return {
    handleBannerClick: ({ id, action }: MerchBannerItem) => {
      const banner = mapping.get(id);
      if (banner) trackBannerClick(describe(banner));
      // Runs even when no banner was found to track.
      action();
    },
    handleSwipeBeginDrag: () => {
      lastTouch.current = Date.now();
    },
    handleViewableItemsChanged: ({ viewableItems, changed }: ViewabilityReport) => {
      const shown = find(viewableItems[0]);
      if (shown) trackBannerDisplay(describe(shown));
      if (changed[0]?.item) trackMove(changed[0]);
    },
  };
};
