import type { DefaultParams } from './analyticsEvents';

export const DEFAULT_ANALYTICS_KEYS = [
  'eventName',
  'eventCategory',
  'eventAction',
  'eventLabel',
  'screenName',
  'tribe',
] as const satisfies readonly (keyof DefaultParams)[];

/** The required keys that the record holds with a value. */
export const getValidDefaultAnalyticsKeys = (params: Partial<DefaultParams> = {}) =>
  DEFAULT_ANALYTICS_KEYS.filter((key) => params[key] != null);
