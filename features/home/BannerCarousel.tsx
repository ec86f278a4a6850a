/*
 * Shows the home's banners in a carousel. An entry of the config holds nothing but a type;
 * renderBanner looks up the component for it in `banners`, and that component puts its text on the
 * card that all of them share. The type is the list key too, so it may stand in the config only
 * once.
 */
import { Carousel, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import type { ComponentType, PropsWithChildren } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { DEFAULT_FIXED_SECTION_PADDING } from './fixedSection';

const stylesConfig = createStylesConfig({
  card: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'global.color.white',
    borderRadius: 'global.borderRadius.md',
  },
});

const GenericBanner = ({ children }: PropsWithChildren) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.card}>
      <Text>{children}</Text>
    </View>
  );
};

// Placeholders: the banners have no content yet.
const Raf = () => <GenericBanner>RAFBanner</GenericBanner>;
const Merchandizing = () => <GenericBanner>MerchandizingBanner</GenericBanner>;
const LoyaltyReward = () => <GenericBanner>LoyaltyRewardBanner</GenericBanner>;
const LoyaltyEnroll = () => <GenericBanner>LoyaltyEnrollBanner</GenericBanner>;
const RecipeFeedback = () => <GenericBanner>RecipeFeedbackBanner</GenericBanner>;
const LoyaltyNewLevel = () => <GenericBanner>LoyaltyNewLevelBanner</GenericBanner>;
const UltimateUnpause = () => <GenericBanner>UltimateUnpauseBanner</GenericBanner>;

/**
 * The order here is the order in the carousel. `as const` keeps each type a literal, and
 * BannerEntry is derived from these; without it `type` would be any string.
 */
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

/**
 * The Record ties this table to the config: a type added there without a component here doesn't
 * compile. The order of the entries has no effect.
 */
const banners: Record<BannerEntry['type'], ComponentType> = {
  raf: Raf,
  merchandizing: Merchandizing,
  'loyalty-reward': LoyaltyReward,
  'loyalty-enroll': LoyaltyEnroll,
  'recipe-feedback': RecipeFeedback,
  'loyalty-new-level': LoyaltyNewLevel,
  'ultimate-unpause': UltimateUnpause,
};

// Read once: the cards keep their width when the device is turned.
const itemWidth = Dimensions.get('window').width - 2 * DEFAULT_FIXED_SECTION_PADDING;

const styles = StyleSheet.create({ carousel: { flex: 1, alignSelf: 'stretch' } });

/**
 * The component goes into a capitalised variable because JSX takes a lower-case tag for a built-in
 * element.
 */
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
