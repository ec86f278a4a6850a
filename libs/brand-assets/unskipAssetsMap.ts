import korvaneUnskip from '@assets/unskip/korvane.webp';
import tovaloUnskip from '@assets/unskip/tovalo.webp';
import type { ImageSourcePropType } from 'react-native';
import type { BrandAssetMap } from './useBrandAsset';

/** The illustration of the drawer that confirms an unskipped delivery. */
export const unskipAssetsMap: BrandAssetMap<ImageSourcePropType> = {
  korvane: [korvaneUnskip],
  tovalo: [tovaloUnskip],
};
