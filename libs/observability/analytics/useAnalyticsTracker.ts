/*
 * Gives components three functions that send events to the host. A general event takes its missing
 * required keys from the scope and has its parameters merged with the brand and the scope's own; a
 * screen event gets only the brand, and a Snowplow event goes out as it came. A failed delivery
 * ends in the log, while an event without its required keys rejects.
 */
import { maskSecrets } from '@bridge/maskSecrets';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { useMemo } from 'react';
import { type AnalyticsScope, useAnalyticsContext } from './AnalyticsProvider';
import {
  type AnalyticsEvent,
  type AnalyticsParameters,
  DEFAULT_ANALYTICS_KEYS,
  type DefaultParams,
  getValidDefaultAnalyticsKeys,
  type OpenScreenEvent,
  SharedModulesAnalyticsTracker,
  type SnowplowAnalyticsEvent,
} from './analyticsEvents';

type TrackedEvent = Partial<Omit<AnalyticsEvent, 'defaultParams'>> & { defaultParams?: Partial<DefaultParams> };
type TrackedScreen = Pick<OpenScreenEvent, 'screenName'> & { parameters?: AnalyticsParameters };

/**
 * This text ties two functions together: `resolveDefaultParams` puts it into its message, and
 * `trackAnalyticsEvent` recognises the error by it. If they differed, a missing key would only be
 * logged.
 */
const ANALYTICS_ERROR = 'Analytics Error';

const listPresent = (keys: Iterable<string>, record: object) =>
  [...keys].filter((key) => record[key as keyof typeof record] !== undefined).join(', ') || 'none';

/** The six required keys of an event: the call's own values before those of its scope. Fails when one is missing. */
const resolveDefaultParams = (
  { data, providedFields }: AnalyticsScope,
  params: Partial<DefaultParams>,
): DefaultParams => {
  const scopeParams = data.defaultParams ?? {};
  // If the scope provides `screenName` and `tribe`, and the call gives `eventName`,
  // `eventCategory` and `eventAction`, five keys are available, `missingFields` is
  // `['eventLabel']` and the event is refused.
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

  // With `??`, a null or undefined value in the call falls back to the scope, while an empty
  // string from the call is kept.
  return Object.fromEntries(
    DEFAULT_ANALYTICS_KEYS.map((key) => [key, params[key] ?? scopeParams[key]]),
  ) as DefaultParams;
};

/**
 * Later records win, so a call's parameter replaces the scope's, and either may replace `brand`.
 * `Object.assign` skips an undefined record.
 */
const withBrand = (...parameters: (AnalyticsParameters | undefined)[]): AnalyticsParameters =>
  Object.assign({ brand: AppConfigDataAccess.queries.peekAppConfig()?.brand ?? 'unknown_brand' }, ...parameters);

/**
 * The timestamp goes into the logged copy only, not into the event that was sent.
 */
const logFired = (title: string, event: object) =>
  console.log(
    `🟢 ${title} Successfully Fired:`,
    JSON.stringify(maskSecrets({ ...event, timestamp: new Date().toISOString() }), null, 2),
  );

/** Rejects only an event that was declared without its required keys: a failed delivery is logged. */
const trackAnalyticsEvent = async (
  scope: AnalyticsScope,
  { defaultParams = {}, destinations, parameters }: TrackedEvent,
) => {
  // The required keys are resolved inside the `try`, so a missing key and a failed delivery reach
  // the same `catch`, which has to tell them apart.
  try {
    await SharedModulesAnalyticsTracker.trackAnalyticsEvent({
      defaultParams: resolveDefaultParams(scope, defaultParams),
      destinations,
      parameters: withBrand(scope.data.parameters, parameters),
    });
  } catch (error) {
    if (error instanceof Error && error.message.includes(ANALYTICS_ERROR)) throw error;
    console.error('Error tracking analytics event:', error);
  }
};

const trackOpenScreenEvent = async ({ screenName, parameters }: TrackedScreen) => {
  try {
    const event = { screenName, parameters: withBrand(parameters) };
    await SharedModulesAnalyticsTracker.trackOpenScreenEvent(event);
    logFired('Open Screen Event', { eventType: 'OpenScreenEvent', ...event });
  } catch (error) {
    console.error('Error tracking open screen event:', error);
  }
};

const trackSnowplowAnalyticsEvent = async (event: SnowplowAnalyticsEvent) => {
  try {
    await SharedModulesAnalyticsTracker.trackSnowplowAnalyticsEvent(event);
    logFired('Snowplow Analytics Event', { eventType: 'SnowplowAnalyticsEvent', ...event });
  } catch (error) {
    console.error('Error tracking analytics event:', error);
  }
};

/** Hands events to the host's analytics module, filled up from the nearest scope. */
export const useAnalyticsTracker = () => {
  // A new scope object yields a new `trackAnalyticsEvent`, so an effect that depends on it runs
  // again.
  const scope = useAnalyticsContext();
  // Effects report events, so the functions stay the same while the scope does.
  return useMemo(
    () => ({
      trackAnalyticsEvent: (event: TrackedEvent) => trackAnalyticsEvent(scope, event),
      trackOpenScreenEvent,
      trackSnowplowAnalyticsEvent,
    }),
    [scope],
  );
};
