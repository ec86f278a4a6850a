import { maskSecrets } from '@bridge/maskSecrets';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { useMemo } from 'react';
import { type AnalyticsScope, useAnalyticsContext } from './AnalyticsProvider';
import {
  type AnalyticsEvent,
  type AnalyticsParameters,
  type DefaultParams,
  type OpenScreenEvent,
  SharedModulesAnalyticsTracker,
  type SnowplowAnalyticsEvent,
} from './analyticsEvents';
import { ANALYTICS_ERROR, resolveDefaultParams } from './resolveDefaultParams';

type TrackedEvent = Partial<Omit<AnalyticsEvent, 'defaultParams'>> & { defaultParams?: Partial<DefaultParams> };
type TrackedScreen = Pick<OpenScreenEvent, 'screenName'> & { parameters?: AnalyticsParameters };

const withBrand = (...parameters: (AnalyticsParameters | undefined)[]): AnalyticsParameters =>
  Object.assign({ brand: AppConfigDataAccess.queries.peekAppConfig()?.brand ?? 'unknown_brand' }, ...parameters);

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
