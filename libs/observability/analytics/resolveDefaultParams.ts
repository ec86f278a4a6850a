/*
 * Builds the required parameters of an event from the call and its scope, or throws with a message
 * that lists what each side offered. The check comes before the merge, so the merged record has a
 * value for every key when it is cast to the full type.
 */
import type { AnalyticsScope } from './AnalyticsProvider';
import type { DefaultParams } from './analyticsEvents';
import { DEFAULT_ANALYTICS_KEYS, getValidDefaultAnalyticsKeys } from './defaultAnalyticsKeys';

export const ANALYTICS_ERROR = 'Analytics Error';

const listPresent = (keys: Iterable<string>, record: object) =>
  [...keys].filter((key) => record[key as keyof typeof record] !== undefined).join(', ') || 'none';

/** The six required keys of an event: the call's own values before those of its scope. Fails when one is missing. */
export const resolveDefaultParams = (
  { data, providedFields }: AnalyticsScope,
  params: Partial<DefaultParams>,
): DefaultParams => {
  const scopeParams = data.defaultParams ?? {};
  // A scope's value counts only if its key is also in `providedFields`; a value from the call
  // counts whenever it is not null or undefined. An empty string passes as present.
  const available = new Set([
    ...getValidDefaultAnalyticsKeys(scopeParams).filter((key) => providedFields.has(key)),
    ...getValidDefaultAnalyticsKeys(params),
  ]);
  const missingFields = DEFAULT_ANALYTICS_KEYS.filter((key) => !available.has(key));

  if (missingFields.length > 0) {
    console.log(`🔴 ${ANALYTICS_ERROR}: Missing required fields, eventName:`, params.eventName, { missingFields });
    throw new Error(
      [
        `🔴 ${ANALYTICS_ERROR}: Missing required fields: ${missingFields.join(', ')}`,
        `Available in context: ${listPresent(providedFields, scopeParams)}`,
        `Provided in params: ${listPresent(Object.keys(params), params)}`,
      ].join('\n'),
    );
  }

  return Object.fromEntries(
    DEFAULT_ANALYTICS_KEYS.map((key) => [key, params[key] ?? scopeParams[key]]),
  ) as DefaultParams;
};
