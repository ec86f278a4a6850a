import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { brandErrorBoundaryImages } from '@libs/brand-assets/brandErrorBoundaryImages';
import { type FeatureVariants, findFeatureVariant } from '@libs/brand-variants/useFeatureVariant';
import type { ImageSourcePropType } from 'react-native';

const [korvaneImage] = brandErrorBoundaryImages.korvane;
const withoutImage = { assets: {} };

export const featureVariantConfig: { variants: FeatureVariants<{ errorImage?: ImageSourcePropType }> } = {
  variants: {
    default: { assets: { errorImage: korvaneImage } },
    korvane: { assets: { errorImage: korvaneImage } },
    tovalo: withoutImage,
    dunmoric: withoutImage,
    simbrel: withoutImage,
    pellatra: withoutImage,
  },
};

/** Never fails: the host's record may lack the very market whose absence is being reported. */
export const useErrorImage = () => {
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  const { data: market } = AppConfigDataAccess.queries.useCurrentCountryState();
  const { variants } = featureVariantConfig;
  const { assets } = brand && market?.country ? findFeatureVariant(variants, brand, market.country) : variants.default;
  return assets.errorImage;
};
