import { Carousel } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Dimensions, StyleSheet } from 'react-native';
import { DEFAULT_FIXED_SECTION_PADDING } from '../fixedSection';
import { GenericBanner } from './GenericBanner';

/** Each keeps the place of a banner whose content is still to be decided, and names what that will be about. */
const bannerCarouselConfig = [
  { type: 'loyalty-reward', title: 'Rewards' },
  { type: 'loyalty-new-level', title: 'Reward levels' },
  { type: 'ultimate-unpause', title: 'Skipped deliveries' },
  { type: 'loyalty-enroll', title: 'Loyalty program' },
  { type: 'raf', title: 'Invite friends' },
  { type: 'merchandizing', title: 'Offers' },
  { type: 'recipe-feedback', title: 'Rate recipes' },
] as const;

// Turning the device leaves the cards as they are.
const itemWidth = Dimensions.get('window').width - 2 * DEFAULT_FIXED_SECTION_PADDING;

const styles = StyleSheet.create({ carousel: { flex: 1, alignSelf: 'stretch' } });

export const BannerCarousel = () => {
  const { translateRaw } = useT9n('home-page-meals');
  return (
    <Carousel
      testID="banner-carousel"
      data={bannerCarouselConfig}
      renderItem={({ item: { type, title } }) => (
        <GenericBanner>{translateRaw(`homepage.for-you.${type}`, undefined, title)}</GenericBanner>
      )}
      keyExtractor={({ type }) => type}
      itemWidth={itemWidth}
      itemGap="components.carousel.spacing.mobile.gap"
      hidePaginationDots
      style={styles.carousel}
    />
  );
};
