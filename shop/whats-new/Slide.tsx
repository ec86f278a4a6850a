/*
 * Draws one page of the carousel: a translated title above a picture, with a skeleton over the
 * picture's place until loading ends. The picture's box has a fixed size, so neither the
 * skeleton's disappearance nor a slow image moves the layout. Each page keeps its own loading
 * state.
 */
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { Dimensions, Image, View } from 'react-native';
import { Skeleton } from '../product-card/Skeleton';
import { TEST_IDS } from './testIds';
import type { OnboardingSlide } from './useContent';

/** Turning the device doesn't change it. */
export const SLIDE_WIDTH = Dimensions.get('window').width;

/**
 * Shared by the picture's box, the image and the skeleton; they have to agree, or the skeleton
 * would no longer cover the place of the image.
 */
const IMAGE_HEIGHT = 592;
const SKELETON = { width: 300, height: IMAGE_HEIGHT, borderRadius: 16 };

/**
 * The page must be exactly SLIDE_WIDTH wide, padding included, because the carousel computes its
 * offsets from that number. The skeleton is positioned absolutely, so it lies over the image
 * instead of pushing it down, and is centred since it is narrower than the box on wider screens.
 */
const stylesConfig = createStylesConfig({
  slide: {
    width: SLIDE_WIDTH,
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingHorizontal: 'global.spacing.sm2',
    paddingTop: 'global.spacing.xs',
  },
  title: { textAlign: 'center', marginBottom: 'global.spacing.md2' },
  picture: { width: SLIDE_WIDTH, height: IMAGE_HEIGHT },
  image: { width: SLIDE_WIDTH, height: IMAGE_HEIGHT, padding: 'global.spacing.lg1' },
  skeleton: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
});

interface Props {
  item: OnboardingSlide;
  /**
   * Used only to make the test ids unique; the look of a slide doesn't depend on its place.
   */
  index: number;
}

export const Slide = ({ item, index }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('apponboarding');
  // Starts as true so that the skeleton is there on the first render, before the image reports
  // anything. React Native calls onLoadEnd after failure as well as success, so a broken image
  // doesn't leave the skeleton running.
  const [isLoading, setIsLoading] = useState(true);

  return (
    <View style={styles.slide} testID={`${TEST_IDS.ONBOARDING_SLIDE}-${index}`}>
      <Text type="headline-lg" style={styles.title} testID={`${TEST_IDS.SLIDE_TITLE}-${index}`}>
        {translateRaw(item.title)}
      </Text>
      <View style={styles.picture}>
        <Image
          source={{ uri: item.image }}
          resizeMode="contain"
          style={styles.image}
          accessible
          accessibilityRole="image"
          accessibilityLabel={translateRaw(item.altText)}
          accessibilityIgnoresInvertColors
          onLoadStart={() => setIsLoading(true)}
          onLoadEnd={() => setIsLoading(false)}
          testID={`${TEST_IDS.SLIDE_IMAGE}-${index}`}
        />
        {isLoading && (
          <View style={styles.skeleton} testID={`${TEST_IDS.SLIDE_IMAGE_SKELETON}-${index}`}>
            <Skeleton {...SKELETON} animate />
          </View>
        )}
      </View>
    </View>
  );
};
