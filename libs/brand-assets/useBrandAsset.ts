import { Brand } from '@bridge/brands';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';

export type BrandAssetMap<Asset> = { [Key in Brand]?: readonly Asset[] };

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
