/*
 * Assigns each brand the pictures of its welcome pages. The map holds one function per brand, and
 * the config hands these functions on without calling them. The images are therefore required only
 * when a consumer calls v1Image.
 */
import type { FeatureVariants } from '@libs/brand-variants/useFeatureVariant';
import type { ImageSourcePropType } from 'react-native';

/** One picture for each page. Functions, so that an app loads those of its own brand only. */
export const brandedWelcomeCarouselAssetsMap = {
  // The paths are written out in full because the React Native bundler resolves require at build
  // time and needs literal strings. They can't be put together from the brand's name.
  dunmoric: (): ImageSourcePropType[] => [
    require('@assets/welcome/dunmoric-1.webp'),
    require('@assets/welcome/dunmoric-2.webp'),
    require('@assets/welcome/dunmoric-3.webp'),
    require('@assets/welcome/dunmoric-4.webp'),
  ],
  simbrel: (): ImageSourcePropType[] => [
    require('@assets/welcome/simbrel-1.webp'),
    require('@assets/welcome/simbrel-2.webp'),
    require('@assets/welcome/simbrel-3.webp'),
    require('@assets/welcome/simbrel-4.webp'),
  ],
  korvane: (): ImageSourcePropType[] => [
    require('@assets/welcome/korvane-1.webp'),
    require('@assets/welcome/korvane-2.webp'),
    require('@assets/welcome/korvane-3.webp'),
    require('@assets/welcome/korvane-4.webp'),
  ],
  pellatra: (): ImageSourcePropType[] => [
    require('@assets/welcome/pellatra-1.webp'),
    require('@assets/welcome/pellatra-2.webp'),
    require('@assets/welcome/pellatra-3.webp'),
    require('@assets/welcome/pellatra-4.webp'),
  ],
  tovalo: (): ImageSourcePropType[] => [
    require('@assets/welcome/tovalo-1.webp'),
    require('@assets/welcome/tovalo-2.webp'),
    require('@assets/welcome/tovalo-3.webp'),
    require('@assets/welcome/tovalo-4.webp'),
  ],
  ambrivo: (): ImageSourcePropType[] => [
    require('@assets/welcome/ambrivo-1.webp'),
    require('@assets/welcome/ambrivo-2.webp'),
    require('@assets/welcome/ambrivo-3.webp'),
    require('@assets/welcome/ambrivo-4.webp'),
  ],
};

interface Assets {
  /**
   * Each call builds a new array, so a consumer that needs a stable reference has to keep the
   * result.
   */
  v1Image: () => ImageSourcePropType[];
}

/**
 * Takes the function itself and not its result. Calling it here would load the pictures of every
 * brand as soon as the config is evaluated.
 */
const showing = (v1Image: Assets['v1Image']) => ({ assets: { v1Image } });

/**
 * The default entry uses the same function as tovalo, so new pictures for tovalo change the
 * default too.
 */
export const featureVariantConfig: { variants: FeatureVariants<Assets> } = {
  variants: {
    default: showing(brandedWelcomeCarouselAssetsMap.tovalo),
    korvane: showing(brandedWelcomeCarouselAssetsMap.korvane),
    ambrivo: showing(brandedWelcomeCarouselAssetsMap.ambrivo),
    tovalo: showing(brandedWelcomeCarouselAssetsMap.tovalo),
    dunmoric: showing(brandedWelcomeCarouselAssetsMap.dunmoric),
    simbrel: showing(brandedWelcomeCarouselAssetsMap.simbrel),
    pellatra: showing(brandedWelcomeCarouselAssetsMap.pellatra),
  },
};
