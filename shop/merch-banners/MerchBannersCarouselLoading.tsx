/*
 * Shows one page of pulsing-size skeleton blocks in an AutoPlayCarousel, with the height and
 * overlay styles taken from the shared banner styles.
 */
import { AutoPlayCarousel, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { Skeleton } from '../product-card/Skeleton';
import { BANNER_HEIGHT, stylesConfig } from './MerchBannersCarousel.styles';

/**
 * One entry makes one page, with the test id "merch-banner-loading-item-0". A second entry would
 * bring autoplay into effect after 1,000,000 ms, about 16 minutes 40 seconds.
 */
const placeholders = [{ id: 'loading-banner-1' }];

/** In milliseconds: a single placeholder has no next page. */
const NEVER = 1_000_000;

const LoadingPage = ({ index }: { index: number }) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.banner} testID={`merch-banner-loading-item-${index}`}>
      <Skeleton width="100%" height={BANNER_HEIGHT} borderRadius={0} animate />
      <View style={styles.overlay}>
        <Skeleton width="80%" height={32} marginBottom={16} borderRadius={4} animate />
        <Skeleton width={120} height={40} borderRadius={4} animate />
      </View>
    </View>
  );
};

export const MerchBannersCarouselLoading = () => (
  <AutoPlayCarousel
    testID="merch-banners-carousel-loading"
    data={placeholders}
    renderItem={({ index }) => <LoadingPage index={index} />}
    keyExtractor={({ id }) => id}
    size="sm"
    showPlayPause={false}
    autoPlayIntervalMs={NEVER}
  />
);
