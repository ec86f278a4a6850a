import { Brand } from '@bridge/brands';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';

export const SUPPORTED_BRANDS: readonly Brand[] = [Brand.tovalo];

export const isBrandSupported = (brand: string): boolean => (SUPPORTED_BRANDS as readonly string[]).includes(brand);

/** For whoever offers a link into the cookbook: the links themselves work for every brand. */
export const validateDeepLinkAccess = async (): Promise<{ isValid: boolean; reason?: string }> => {
  try {
    const brand = await AppConfigDataAccess.queries.getBrandFromQueryClient();
    if (isBrandSupported(brand)) return { isValid: true };
    return { isValid: false, reason: `Deep linking not supported for brand: ${brand}. Only Tovalo is supported.` };
  } catch {
    return { isValid: false, reason: 'Failed to validate brand access' };
  }
};
