/*
 * Holds the vendor's keys, region and defaults, and picks the live or staging set from the app's
 * base URL. Both pickers return an `IterableEnvironment`, which indexes `ITERABLE_CONFIG`; the
 * brand then selects the key.
 */
import type { Brand } from '@bridge/brands';
import { settings } from '@bridge/settings';

/**
 * Ends with a slash, which `useCrmTracking` strips before it appends a path.
 */
export const ITERABLE_API_URL = `${settings.crmApiHost}/api/`;

/**
 * A brand may map to undefined: the SDK is then not started and embedded events are not sent.
 */
export const LIVE_BRAND_API_KEYS: Record<Brand, string | undefined> = settings.crmKeys;

const { crmStagingKey } = settings;

export const STAGING_BRAND_API_KEYS: Record<Brand, string | undefined> = {
  tovalo: crmStagingKey,
  korvane: crmStagingKey,
  pellatra: crmStagingKey,
  simbrel: crmStagingKey,
  dunmoric: crmStagingKey,
  brannoc: crmStagingKey,
  ambrivo: crmStagingKey,
  wendrillo: crmStagingKey,
  jub: crmStagingKey,
};

export enum IterableEnvironment {
  Live = 'live',
  Staging = 'staging',
}

export const DEFAULT_ITERABLE_ENVIRONMENT = IterableEnvironment.Staging;

export const LIVE_CONFIG = { environment: IterableEnvironment.Live, brandApiKeys: LIVE_BRAND_API_KEYS };
export const STAGING_CONFIG = { environment: IterableEnvironment.Staging, brandApiKeys: STAGING_BRAND_API_KEYS };

export const ITERABLE_CONFIG = {
  [IterableEnvironment.Live]: LIVE_CONFIG,
  [IterableEnvironment.Staging]: STAGING_CONFIG,
};

export const ITERABLE_DATA_REGION = 'EU';

export const ITERABLE_DEFAULTS = {
  /** The SDK registers the device as soon as it knows the customer. */
  AUTO_PUSH_REGISTRATION: true,
};

/**
 * The manager throws the first when there is no key. The second only replaces a thrown value that
 * isn't an `Error`.
 */
export const ITERABLE_ERRORS = {
  INVALID_API_KEY: 'Iterable: the API key is missing',
  INITIALIZATION_FAILED: 'Iterable: the initialization failed',
};

/** For the SDK. It takes more addresses for staging than `getTrackingEnvironment` does. */
export const getSdkEnvironment = (baseUrl?: string) =>
  !baseUrl || /staging|sandbox|dev|qa/i.test(baseUrl) ? IterableEnvironment.Staging : IterableEnvironment.Live;

/** For events that go straight to the vendor's API. */
export const getTrackingEnvironment = (baseUrl?: string) => {
  if (!baseUrl) return DEFAULT_ITERABLE_ENVIRONMENT;
  // Case matters here. A base URL with "qa" but without "staging" gives live, while
  // `getSdkEnvironment` gives staging for it.
  return baseUrl.includes('staging') ? IterableEnvironment.Staging : IterableEnvironment.Live;
};
