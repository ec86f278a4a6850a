import { Carousel } from '@libs/design-system';
import type { ComponentType } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import { DEFAULT_FIXED_SECTION_PADDING } from '../fixedSection';
import {
  LoyaltyEnroll,
  LoyaltyNewLevel,
  LoyaltyReward,
  Merchandizing,
  Raf,
  RecipeFeedback,
  UltimateUnpause,
} from './banners';

const bannerCarouselConfig = [
  { type: 'loyalty-reward' },
  { type: 'loyalty-new-level' },
  { type: 'ultimate-unpause' },
  { type: 'loyalty-enroll' },
  { type: 'raf' },
  { type: 'merchandizing' },
  { type: 'recipe-feedback' },
] as const;

type BannerEntry = (typeof bannerCarouselConfig)[number];

const banners: Record<BannerEntry['type'], ComponentType> = {
  raf: Raf,
  merchandizing: Merchandizing,
  'loyalty-reward': LoyaltyReward,
  'loyalty-enroll': LoyaltyEnroll,
  'recipe-feedback': RecipeFeedback,
  'loyalty-new-level': LoyaltyNewLevel,
  'ultimate-unpause': UltimateUnpause,
};

// Turning the device leaves the cards as they are.
const itemWidth = Dimensions.get('window').width - 2 * DEFAULT_FIXED_SECTION_PADDING;

const styles = StyleSheet.create({ carousel: { flex: 1, alignSelf: 'stretch' } });

const renderBanner = ({ item: { type } }: { item: BannerEntry }) => {
  const Banner = banners[type];
  return <Banner />;
};

export const BannerCarousel = () => (
  <Carousel
    testID="banner-carousel"
    data={bannerCarouselConfig}
    renderItem={renderBanner}
    keyExtractor={({ type }) => type}
    itemWidth={itemWidth}
    itemGap="components.carousel.spacing.mobile.gap"
    hidePaginationDots
    style={styles.carousel}
  />
);
