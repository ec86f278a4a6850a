import type { Brand } from '@bridge/brands';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';

/** The host's brand; the nearest error boundary shows when a hook needs it and the host has not named one. */
export const useKnownBrand = (hook: string): Brand => {
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  if (!brand) throw new Error(`@libs/brand-variants | ${hook} | Brand not available in AppConfigDataAccess`);
  return brand;
};
