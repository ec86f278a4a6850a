import { readList, settings } from '@bridge/settings';

/** The parsed address, or nothing when it is none. */
export const parseUrl = (address: string | null | undefined): URL | undefined => {
  if (!address) return undefined;
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

/** The scheme and host name of a page: what its cookies belong to, whatever its port and path. */
export const getBaseUrl = (address: string): string | undefined => {
  const url = parseUrl(address);
  if (!url) {
    console.error('Error getting base url');
    return undefined;
  }
  return `${url.protocol}//${url.hostname}`;
};

/** The company's own websites. Only they are told who is signed in: the cookie holds the customer's tokens. */
const TRUSTED_WEB_ORIGINS: readonly string[] = [
  ...readList(settings.trustedWebsites),
  settings.programsWebsite,
  settings.programsWebsiteStaging,
];

/** Takes an origin as `getBaseUrl` gives it. */
export const isTrustedOrigin = (origin: string | undefined): origin is string =>
  origin !== undefined && TRUSTED_WEB_ORIGINS.includes(origin);
