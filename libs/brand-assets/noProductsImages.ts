import korvaneNoProducts from '@assets/no-products/korvane.webp';
import tovaloNoProducts from '@assets/no-products/tovalo.webp';
import type { ImageSourcePropType } from 'react-native';
import type { BrandAssetMap } from './useBrandAsset';

/** The illustration of a listing without products. */
export const noProductsImages: BrandAssetMap<ImageSourcePropType> = {
  korvane: [korvaneNoProducts],
  tovalo: [tovaloNoProducts],
};
