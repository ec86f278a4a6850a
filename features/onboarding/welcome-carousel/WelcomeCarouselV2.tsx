/*
 * Shows the welcome pages in a carousel that turns only by hand, with pictures across the full
 * window and the texts on a panel below. Texts come from usePageTexts and pictures from the
 * brand's variant, matched by index. WelcomeFrame surrounds it all and gets createEventSpan from
 * the tracer in addition to the caller's props.
 */
import { useFeatureVariant } from '@libs/brand-variants/useFeatureVariant';
import { Carousel, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useTracer } from '@libs/observability/useTracer';
import { Image, type ImageSourcePropType, ScrollView, useWindowDimensions, View } from 'react-native';
import { ASPECT_RATIO, WELCOME_CAROUSEL_DATA, type WelcomePage, WINDOW_WIDTH } from './constants';
import { featureVariantConfig } from './featureVariantConfig';
import { usePageTexts } from './usePageTexts';
import { type WelcomeCarouselProps, WelcomeFrame } from './WelcomeFrame';

/**
 * Pulls the text panel 15 up over the picture, so its rounded corners show the picture behind them
 * and not an empty strip.
 */
const OVERLAP = 15;

const stylesConfig = createStylesConfig({
  picture: { width: WINDOW_WIDTH, height: WINDOW_WIDTH / ASPECT_RATIO },
  texts: {
    flexGrow: 1,
    gap: 'global.spacing.xs',
    marginTop: -OVERLAP,
    padding: 'global.spacing.md1',
    borderTopLeftRadius: 'global.borderRadius.xl',
    borderTopRightRadius: 'global.borderRadius.xl',
    backgroundColor: 'alias.color.pageBackground.default',
  },
  text: { textAlign: 'center' },
  subtitle: { color: 'alias.color.brand.foreground.default' },
});

interface PageProps {
  page: WelcomePage;
  picture?: ImageSourcePropType;
}

/**
 * The subtitle is nested in the title's Text, so it flows on in the same line in its own colour;
 * the leading space keeps the two apart. The untranslated keys serve as test IDs, which therefore
 * stay the same in each language.
 */
const Page = ({ page, picture }: PageProps) => {
  const styles = useVantileStyles(stylesConfig);
  const { title, subtitle, body } = usePageTexts(page);
  return (
    <View>
      <Image source={picture} resizeMode="cover" style={styles.picture} aria-hidden accessibilityIgnoresInvertColors />
      <View style={styles.texts}>
        <Text type="headline-xl" style={styles.text} testID={page.title}>
          {title}
          {subtitle && (
            <Text type="headline-xl" accessibilityRole="text" style={styles.subtitle} testID={page.subtitle}>
              {` ${subtitle}`}
            </Text>
          )}
        </Text>
        <Text type="body-lg-regular" style={styles.text} testID={page.body}>
          {body}
        </Text>
      </View>
    </View>
  );
};

/** The second version: larger pictures, and only the customer turns the pages. */
export const WelcomeCarouselV2 = (props: WelcomeCarouselProps) => {
  // One page fills the window, and the hook renders again with a new width when the window
  // changes.
  const { width } = useWindowDimensions();
  const { assets } = useFeatureVariant(featureVariantConfig);
  // Page and picture share an index, so both lists need the same order. The title key identifies a
  // page in the carousel and has to be unique.
  const pictures = assets.v1Image();
  const { createEventSpan } = useTracer();

  return (
    <WelcomeFrame {...props} createEventSpan={createEventSpan} testID="welcome-carousel-v2">
      <ScrollView bounces={false}>
        <Carousel
          data={WELCOME_CAROUSEL_DATA}
          keyExtractor={({ title }) => title}
          renderItem={({ item, index }) => <Page page={item} picture={pictures[index]} />}
          itemWidth={width}
        />
      </ScrollView>
    </WelcomeFrame>
  );
};
