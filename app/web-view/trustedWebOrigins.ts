import { Brand } from '@bridge/brands';

/** The company's own websites. Only they are told who is signed in: the cookie holds the customer's tokens. */
export const TRUSTED_WEB_ORIGINS: readonly string[] = Object.values(Brand).flatMap((brand) => [
  `https://www.${brand}.example`,
  `https://www-staging.${brand}.example`,
]);

/** Takes an origin as `getBaseUrl` gives it. A mere resemblance doesn't count. */
export const isTrustedOrigin = (origin: string | undefined): origin is string =>
  origin !== undefined && TRUSTED_WEB_ORIGINS.includes(origin);
