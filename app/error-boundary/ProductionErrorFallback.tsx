import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { brandErrorBoundaryImages } from '@libs/brand-assets/brandAssets';
import { type FeatureVariants, findFeatureVariant } from '@libs/brand-variants/useFeatureVariant';
import { Button, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { Image, type ImageSourcePropType, View } from 'react-native';

const [korvaneImage] = brandErrorBoundaryImages.korvane;
const withoutImage = { assets: {} };

const featureVariantConfig: { variants: FeatureVariants<{ errorImage?: ImageSourcePropType }> } = {
  variants: {
    default: { assets: { errorImage: korvaneImage } },
    korvane: { assets: { errorImage: korvaneImage } },
    tovalo: withoutImage,
    dunmoric: withoutImage,
    simbrel: withoutImage,
    pellatra: withoutImage,
  },
};

/** Unlike `useFeatureVariant`, it doesn't fail without a brand or market: their absence may be what crashed. */
const useErrorImage = () => {
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  const { data: market } = AppConfigDataAccess.queries.useCurrentCountryState();
  const { variants } = featureVariantConfig;
  const { assets } = brand && market?.country ? findFeatureVariant(variants, brand, market.country) : variants.default;
  return assets.errorImage;
};

const stylesConfig = createStylesConfig({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 'global.spacing.sm2',
    padding: 'global.spacing.md1',
    backgroundColor: 'global.color.white',
  },
  image: { height: 164, width: '100%' },
  text: { textAlign: 'center' },
});

interface Props {
  resetError: () => void;
  hideButton?: boolean;
  /** Tells in traces who showed the crash screen. */
  scope: string;
}

/** The crash screen, in the brand's look and language. */
export const ProductionErrorFallback = ({ resetError, hideButton = false, scope }: Props) => {
  const { translateRaw } = useT9n('app-crash');
  const styles = useVantileStyles(stylesConfig);
  const errorImage = useErrorImage();

  return (
    <TracingProvider
      moduleType="component"
      moduleName="ProductionErrorFallback"
      squad="delivery-satisfaction"
      attributes={{ scope, reason: 'error-boundary-fallback' }}
    >
      <View style={styles.container} testID="error-boundary">
        {errorImage && (
          <Image
            source={errorImage}
            style={styles.image}
            resizeMode="contain"
            testID="carousel-image"
            accessibilityIgnoresInvertColors
          />
        )}
        <Text type="headline-md" style={styles.text}>
          {translateRaw('app_crash.title')}
        </Text>
        <Text type="body-md-regular" style={[styles.text, { color: 'alias.color.neutral.background.dark' }]}>
          {translateRaw('app_crash.subtitle')}
        </Text>
        {!hideButton && (
          <Button size="sm" leadingIcon="RepeatOutline24" testID="restart-button" onPress={resetError}>
            {translateRaw('app_crash.primary_cta.restart')}
          </Button>
        )}
      </View>
    </TracingProvider>
  );
};
