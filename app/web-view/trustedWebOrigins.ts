import { readList, settings } from '@bridge/settings';

/** The company's own websites. Only they are told who is signed in: the cookie holds the customer's tokens. */
const TRUSTED_WEB_ORIGINS: readonly string[] = [
  ...readList(settings.trustedWebsites),
  settings.programsWebsite,
  settings.programsWebsiteStaging,
];

/** Takes an origin as `getBaseUrl` gives it. A mere resemblance doesn't count. */
export const isTrustedOrigin = (origin: string | undefined): origin is string =>
  origin !== undefined && TRUSTED_WEB_ORIGINS.includes(origin);
