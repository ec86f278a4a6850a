import { AutoPlayCarousel } from '@libs/design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { MerchBannerPage } from './MerchBannerPage';
import { MerchBannersCarouselLoading } from './MerchBannersCarouselLoading';
import type { ViewabilityReport } from './useMerchBannerAnalyticsHandlers';
import { useMerchBannerCarouselContent } from './useMerchBannerCarouselContent';

const MERCH_BANNERS_CAROUSEL_AUTOPLAY_INTERVAL_MS = 3000;
const MERCH_BANNERS_CAROUSEL_ITEM_VISIBLE_PERCENT_THRESHOLD = 50;
const MERCH_BANNERS_CAROUSEL_MINIMUM_VIEW_TIME = 100;

const viewability = {
  itemVisiblePercentThreshold: MERCH_BANNERS_CAROUSEL_ITEM_VISIBLE_PERCENT_THRESHOLD,
  minimumViewTime: MERCH_BANNERS_CAROUSEL_MINIMUM_VIEW_TIME,
};

/** What the company advertises at the top of the home. */
export const MerchBannersCarousel = () => {
  const { banners, isLoading, analytics } = useMerchBannerCarouselContent();

  // A list accepts no other callback once it is mounted: this one stays, and the effect knows the latest banners.
  const [report, setReport] = useState<ViewabilityReport>();
  const track = useEffectEvent(analytics.handleViewableItemsChanged);
  useEffect(() => {
    if (report) track(report);
  }, [report]);

  if (isLoading) return <MerchBannersCarouselLoading />;
  if (banners.length === 0) return null;

  return (
    <View onTouchStart={analytics.handleSwipeBeginDrag}>
      <AutoPlayCarousel
        testID="merch-banners-carousel"
        data={banners}
        renderItem={({ item, index }) => (
          <MerchBannerPage item={item} index={index} onPress={analytics.handleBannerClick} />
        )}
        keyExtractor={({ id }) => id}
        size="sm"
        autoPlayIntervalMs={MERCH_BANNERS_CAROUSEL_AUTOPLAY_INTERVAL_MS}
        showPlayPause
        viewabilityConfig={viewability}
        onViewableItemsChanged={setReport}
      />
    </View>
  );
};
