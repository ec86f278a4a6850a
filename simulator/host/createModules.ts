/*
 * Builds the native modules through which the layer reaches a simulated host. Calls either leave a
 * note in one of the host's lists, read its state, or go through `sendEvent`, which notes the
 * event and then answers it. News for the layer goes the other way, through `host.emit`. Flags,
 * content, answers and the link are looked up on `host` at the time of the call, so a later change
 * counts without building the modules anew.
 */
import type { HostModules } from '@bridge/hostContract';
import { createAnswers } from './answers';
import type { SimulatedHost } from './createHost';
import { createMessagingModule } from './messaging';

/** What the layer sees of the host. */
export const createModules = (host: SimulatedHost): HostModules & { RNRestart: object } => {
  const builtInAnswers = createAnswers(host);
  const track = (kind: string) => async (event: object) => host.record(host.tracked, kind, event);
  const measure = (kind: string) => (argument: object) => host.record(host.tracked, kind, argument);
  // Gathers however many arguments a tracker gets under `values`, because a record's argument must
  // be an object: a call with `'a', 1` is noted with `{ values: ['a', 1] }`.
  const insight =
    (kind: string) =>
    async (...values: unknown[]) =>
      host.record(host.tracked, kind, { values });

  return {
    SharedModulesBridge: {
      sendEvent: async (name, argument) => {
        // Noted before the wait, so the list keeps the order of the calls even when an answer
        // fails or never comes.
        host.record(host.events, name, argument);
        // Never inside the call: readers subscribe after sending.
        await Promise.resolve();
        // A text payload is parsed and stands in for the whole argument: `{ payload: '{"a":1}' }`
        // is answered as `{ a: 1 }`. Malformed JSON rejects the call, though the event is already
        // noted.
        const data = typeof argument?.payload === 'string' ? JSON.parse(argument.payload) : argument;
        // Asks whether an answer is set, not what it is, so that a fixed `undefined` still
        // overrides the built-in one. An event with neither resolves to `undefined`.
        if (!host.answers.has(name)) return builtInAnswers[name]?.(data as never);
        const answer = host.answers.get(name);
        return typeof answer === 'function' ? answer(data) : answer;
      },
    },
    SharedModulesLocalStorage: host.storage,
    SharedModulesFeatureToggleProvider: { isEnabled: async ({ featureKey }) => host.flags[featureKey] ?? false },
    SharedModulesFeatureContent: { getContent: async ({ key }) => host.content[key] },
    SharedModulesNavigation: {
      getInitialURL: async () => {
        const { link } = host;
        // The link is handed out once: a second call gets `undefined` until `host.reset` puts it
        // back.
        host.link = undefined;
        return link;
      },
    },
    SharedModulesAnalyticsTracker: {
      trackAnalyticsEvent: track('analytics.event'),
      trackOpenScreenEvent: track('analytics.openScreen'),
      trackSnowplowAnalyticsEvent: track('analytics.structured'),
    },
    SharedModulesPerformanceTracker: {
      start: (trace) => host.record(host.tracked, 'performance.start', { trace }),
      stop: (trace) => host.record(host.tracked, 'performance.stop', { trace }),
      record: measure('performance.record'),
      incrementMetric: measure('performance.incrementMetric'),
    },
    SharedModulesUserInsightsTracker: {
      track: insight('insights.track'),
      trackAndPresent: insight('insights.trackAndPresent'),
      setVisitorAttribute: insight('insights.setVisitorAttribute'),
      setVisitorAttributes: insight('insights.setVisitorAttributes'),
      setUserIdentifier: insight('insights.setUserIdentifier'),
      configure: insight('insights.configure'),
      logout: insight('insights.logout'),
    },
    SharedModulesMessaging: createMessagingModule(host),
    SharedModulesSharedURLs: {
      getSharedURLs: async () => [...host.state.sharedUrls],
      clearSharedURLs: async (urls) => {
        // Removes just the URLs named, so one shared in the meantime stays: `['a', 'b']` cleared
        // of `['a']` leaves `['b']`.
        host.state.sharedUrls = host.state.sharedUrls.filter((url) => !urls.includes(url));
        host.emit('sharedUrlsChanged');
      },
    },
    SharedModulesErrorReporter: {
      // Both fields are picked by name because `record` spreads its argument, and spreading an
      // `Error` would lose them.
      reportError: ({ name, message }) => host.record(host.events, 'reportError', { name, message }),
      reportMessage: (message) => host.record(host.events, 'reportMessage', { message }),
    },
    /** The native side of a package: on a device it loads the whole layer anew. */
    RNRestart: {
      restart: () => {
        host.record(host.events, 'restart');
        host.restart();
      },
    },
  };
};
