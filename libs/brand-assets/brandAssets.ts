import korvaneCrash from '@assets/crash/korvane.webp';
import korvaneEmptyBox from '@assets/empty-box/korvane.webp';
import tovaloEmptyBox from '@assets/empty-box/tovalo.webp';
import korvaneNoProducts from '@assets/no-products/korvane.webp';
import tovaloNoProducts from '@assets/no-products/tovalo.webp';
import korvaneUnskip from '@assets/unskip/korvane.webp';
import tovaloUnskip from '@assets/unskip/tovalo.webp';
import { Brand } from '@bridge/brands';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import type { ImageSourcePropType } from 'react-native';

type BrandAssetMap<Asset> = { [Key in Brand]?: readonly Asset[] };
type Pictures = BrandAssetMap<ImageSourcePropType>;

/** For the crash screen. */
export const brandErrorBoundaryImages = { korvane: [korvaneCrash] } satisfies Pictures;

/** For a box without meals. */
export const emptyBoxAssetsMap: Pictures = { korvane: [korvaneEmptyBox], tovalo: [tovaloEmptyBox] };

/** For a listing without products. */
export const noProductsImages: Pictures = { korvane: [korvaneNoProducts], tovalo: [tovaloNoProducts] };

/** For the drawer that confirms an unskipped delivery. */
export const unskipAssetsMap: Pictures = { korvane: [korvaneUnskip], tovalo: [tovaloUnskip] };

/** The current brand's asset, else that of the fallback brand, else that of the first brand which has one. */
export const useBrandAsset = <Asset>(
  assets: BrandAssetMap<Asset>,
  fallbackBrand: Brand = Brand.tovalo,
  index = 0,
): Asset | undefined => {
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  if (!brand) throw new Error('@libs/brand-assets | useBrandAsset | Brand not available in AppConfigDataAccess');
  const list = assets[brand] ?? assets[fallbackBrand] ?? Object.values(assets)[0];
  return list?.[index];
};
