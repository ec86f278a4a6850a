import korvaneEmptyBox from '@assets/empty-box/korvane.webp';
import tovaloEmptyBox from '@assets/empty-box/tovalo.webp';
import type { ImageSourcePropType } from 'react-native';
import type { BrandAssetMap } from './useBrandAsset';

/** The illustration of a box without meals. */
export const emptyBoxAssetsMap: BrandAssetMap<ImageSourcePropType> = {
  korvane: [korvaneEmptyBox],
  tovalo: [tovaloEmptyBox],
};
