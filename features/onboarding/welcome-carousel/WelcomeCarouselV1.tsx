/*
 * Shows the welcome pages in a carousel that advances on a timer and offers a play and pause
 * button. The pages hold text keys, which usePageTexts turns into texts, while the pictures come
 * from the brand's variant and are matched by index. Everything sits in WelcomeFrame, which
 * receives the caller's props. On the way it measures rendering and interactivity, and reports the
 * first screen.
 */
import { PlatformStatusBar } from '@app/device/PlatformStatusBar';
import { useFeatureVariant } from '@libs/brand-variants/useFeatureVariant';
import { AutoPlayCarousel, createStylesConfig, Text, useVantileStyles, useVantileTheme } from '@libs/design-system';
import { useTimeToInteractivity, useTimeToRender } from '@libs/observability/timing';
import { useEffect } from 'react';
import { Image, type ImageSourcePropType, ScrollView, View } from 'react-native';
import {
  ASPECT_RATIO,
  IMAGE_WIDTH_RATIO,
  WELCOME_CAROUSEL_AUTOPLAY_INTERVAL_MS,
  WELCOME_CAROUSEL_DATA,
  WELCOME_CAROUSEL_ITEM_VISIBLE_PERCENT_THRESHOLD,
  WELCOME_CAROUSEL_MINIMUM_VIEW_TIME,
  WELCOME_CAROUSEL_TRACE_ID,
  type WelcomePage,
  WINDOW_WIDTH,
} from './constants';
import { featureVariantConfig } from './featureVariantConfig';
import { usePageTexts } from './usePageTexts';
import { useUserInsightsTracker } from './useUserInsightsTracker';
import { type WelcomeCarouselProps, WelcomeFrame } from './WelcomeFrame';

/**
 * The picture's height follows from its width, so the aspect ratio holds on any screen: with a
 * width of 300 and a ratio of 1.5 it would be 200.
 */
const stylesConfig = createStylesConfig({
  content: { flexGrow: 1, justifyContent: 'center' },
  page: { alignItems: 'center', gap: 'global.spacing.sm1', paddingHorizontal: 'global.spacing.sm2' },
  picture: { width: WINDOW_WIDTH * IMAGE_WIDTH_RATIO, height: (WINDOW_WIDTH * IMAGE_WIDTH_RATIO) / ASPECT_RATIO },
  text: { textAlign: 'center' },
  subtitle: { textAlign: 'center', color: 'alias.color.brand.foreground.default' },
});

/**
 * Built once outside the component, so the carousel gets the same object on each render.
 */
const viewabilityConfig = {
  itemVisiblePercentThreshold: WELCOME_CAROUSEL_ITEM_VISIBLE_PERCENT_THRESHOLD,
  minimumViewTime: WELCOME_CAROUSEL_MINIMUM_VIEW_TIME,
};

interface PageProps {
  page: WelcomePage;
  index: number;
  /**
   * May be missing, since a variant can have fewer pictures than there are pages; the page then
   * keeps the empty space.
   */
  picture?: ImageSourcePropType;
}

const Page = ({ page, index, picture }: PageProps) => {
  const styles = useVantileStyles(stylesConfig);
  // Not each brand has a subtitle for a page; without one its line is left out, along with the gap
  // around it.
  const { title, subtitle, body } = usePageTexts(page);
  return (
    <View style={styles.page}>
      <Image
        source={picture}
        resizeMode="contain"
        style={styles.picture}
        aria-hidden
        accessibilityIgnoresInvertColors
        testID={`carousel-image-${index}`}
      />
      <Text type="headline-xl" style={styles.text}>
        {title}
      </Text>
      {subtitle && (
        <Text type="headline-xl" style={styles.subtitle}>
          {subtitle}
        </Text>
      )}
      <Text type="body-lg-regular" style={styles.text}>
        {body}
      </Text>
    </View>
  );
};

/** The first version: its pages turn by themselves. */
export const WelcomeCarouselV1 = (props: WelcomeCarouselProps) => {
  const styles = useVantileStyles(stylesConfig);
  const { alias } = useVantileTheme();
  const { assets } = useFeatureVariant(featureVariantConfig);
  // Matched to the pages by position, so the order of pictures in a variant has to follow
  // WELCOME_CAROUSEL_DATA.
  const pictures = assets.v1Image();
  // The frame's layout is what ends this measurement. The handler is passed after the spread
  // props, so it wins over an onLayout from the caller.
  const { measureTTROnLayout } = useTimeToRender({ traceName: WELCOME_CAROUSEL_TRACE_ID });
  useTimeToInteractivity({ traceName: WELCOME_CAROUSEL_TRACE_ID });
  const { trackEvent } = useUserInsightsTracker();
  // Runs after the first render, and again if trackEvent changes identity. An effect may return
  // only a cleanup function, so void drops the call's result.
  useEffect(() => void trackEvent('openFirstAppScreen'), [trackEvent]);

  return (
    <WelcomeFrame {...props} onLayout={measureTTROnLayout} testID="welcome-carousel-v1">
      <PlatformStatusBar barStyle="dark-content" backgroundColor={alias.color.pageBackground.default} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <AutoPlayCarousel
          data={WELCOME_CAROUSEL_DATA}
          keyExtractor={({ title }) => title}
          renderItem={({ item, index }) => <Page page={item} index={index} picture={pictures[index]} />}
          autoPlayIntervalMs={WELCOME_CAROUSEL_AUTOPLAY_INTERVAL_MS}
          showPlayPause
          viewabilityConfig={viewabilityConfig}
        />
      </ScrollView>
    </WelcomeFrame>
  );
};
