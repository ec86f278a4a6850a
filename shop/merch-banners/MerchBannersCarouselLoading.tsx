import { AutoPlayCarousel, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { Skeleton } from '../product-card/Skeleton';
import { BANNER_HEIGHT, stylesConfig } from './MerchBannersCarousel.styles';

const placeholders = [{ id: 'loading-banner-1' }];

/** In milliseconds: a single placeholder has no next page. */
const NEVER = 1_000_000;

interface PageProps {
  index: number;
  animate: boolean;
}

const LoadingPage = ({ index, animate }: PageProps) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.banner} testID={`merch-banner-loading-item-${index}`}>
      <Skeleton width="100%" height={BANNER_HEIGHT} borderRadius={0} animate={animate} />
      <View style={styles.overlay}>
        <Skeleton width="80%" height={32} marginBottom={16} borderRadius={4} animate={animate} />
        <Skeleton width={120} height={40} borderRadius={4} animate={animate} />
      </View>
    </View>
  );
};

export const MerchBannersCarouselLoading = ({ animate = true }: { animate?: boolean }) => (
  <AutoPlayCarousel
    testID="merch-banners-carousel-loading"
    data={placeholders}
    renderItem={({ index }) => <LoadingPage index={index} animate={animate} />}
    keyExtractor={({ id }) => id}
    size="sm"
    showPlayPause={false}
    autoPlayIntervalMs={NEVER}
  />
);
