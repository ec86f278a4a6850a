/*
 * Gives each brand variant the logo and the name for the imitated notification. Paths are written
 * out in full because Metro resolves require from literal strings only.
 */
import type { FeatureVariants } from '@libs/brand-variants/useFeatureVariant';
import type { ImageSourcePropType } from 'react-native';

interface Assets {
  /** A function, so that an app loads its own brand's only. */
  logo: () => ImageSourcePropType;
  /**
   * Shown without translation or change, so the underscore in 'Korvane_' appears on the screen.
   */
  brandName: string;
}

/**
 * Serves both as the default and as its own variant, so a change here reaches both.
 */
const tovalo = { assets: { logo: () => require('@assets/notifications/tovalo.webp'), brandName: 'Tovalo' } };

/** Whose notification the screen imitates. */
export const featureVariantConfig: { variants: FeatureVariants<Assets> } = {
  variants: {
    default: tovalo,
    korvane: { assets: { logo: () => require('@assets/notifications/korvane.webp'), brandName: 'Korvane_' } },
    ambrivo: { assets: { logo: () => require('@assets/notifications/ambrivo.webp'), brandName: 'Ambrivo' } },
    tovalo,
    dunmoric: { assets: { logo: () => require('@assets/notifications/dunmoric.webp'), brandName: 'Dunmoric' } },
    simbrel: { assets: { logo: () => require('@assets/notifications/simbrel.webp'), brandName: 'Simbrel' } },
    pellatra: { assets: { logo: () => require('@assets/notifications/pellatra.webp'), brandName: 'Pellatra' } },
  },
};
