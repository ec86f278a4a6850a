import { Brand } from '@bridge/brands';
import { ENVIRONMENT } from '@bridge/repositories/appConfig';

export const getWebsites = (brand: Brand) => ({
  [ENVIRONMENT.PRODUCTION]: `https://www.${brand}.example`,
  [ENVIRONMENT.STAGING]: `https://www-staging.${brand}.example`,
});

/** The company's own websites. Only they are told who is signed in: the cookie holds the customer's tokens. */
export const TRUSTED_WEB_ORIGINS: readonly string[] = Object.values(Brand).flatMap((brand) =>
  Object.values(getWebsites(brand)),
);

/** Takes an origin as `getBaseUrl` gives it. A mere resemblance doesn't count. */
export const isTrustedOrigin = (origin: string | undefined): origin is string =>
  origin !== undefined && TRUSTED_WEB_ORIGINS.includes(origin);
