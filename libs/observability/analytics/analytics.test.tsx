/*
 * Checks how analytics events are put together from nested `AnalyticsProvider` scopes and the call
 * itself, and what happens when required keys or the host's module are missing. Hooks are rendered
 * inside chosen providers, and `host.tracked` shows what reached the host. An incomplete event
 * rejects when awaited through the tracker, but is only logged through `useTrackEvent`.
 */
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { installHost, removeHostModule } from '@simulator/host/modules';
import { host } from '@simulator/testing/host';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AnalyticsProvider, useAnalyticsContext } from './AnalyticsProvider';
import { AnalyticsEventDestination, Tribe } from './analyticsEvents';
import { useAnalyticsTracker } from './useAnalyticsTracker';
import { useTrackEvent } from './useTrackEvent';

/**
 * Holds four of the six required keys. `screenName` and `tribe` are left out on purpose, and
 * `store` supplies them, so either one alone is refused.
 */
const call = { eventName: 'Menu_Open', eventCategory: 'Menu', eventAction: 'Open', eventLabel: 'menu' };
const store = { tribe: Tribe.ShoppingExperience, screenName: 'Store' };
const sent = () => host.tracked.map(({ argument }) => argument);

/**
 * Joins both hooks in one component, so a test tracks events and sets parameters from the same
 * scope.
 */
const useAnalytics = () => ({ ...useAnalyticsTracker(), ...useAnalyticsContext() });
const renderIn = (wrapper: (props: { children: ReactNode }) => ReactNode) =>
  renderHook(useAnalytics, { wrapper }).result;

/**
 * Hands out the hooks of the place where it is rendered. `renderIn` reaches only the innermost
 * scope, so this is the way to an outer one.
 */
const Outer = ({ seen }: { seen: { current?: ReturnType<typeof useAnalytics> } }) => {
  seen.current = useAnalytics();
  return null;
};

beforeEach(async () => {
  for (const level of ['log', 'debug'] as const) jest.spyOn(console, level).mockImplementation();
  await AppConfigDataAccess.queries.getBrandFromQueryClient();
  // Emptied last, and in place, so each test starts with no events.
  host.tracked.length = 0;
});

afterEach(() => jest.restoreAllMocks());

it('fills an event from the scopes around it, the nearest and the call itself first', async () => {
  // `screenName` is "Store" outside and "Upsell" inside, so the first event says "Upsell". The
  // second names "Cart" itself and wins over both. `week` goes the same way: W01 from the scope
  // gives way to W02 from the call, while `source` comes through untouched.
  const tracker = renderIn(({ children }) => (
    <AnalyticsProvider defaultParams={store} parameters={{ week: '2027-W01', source: 'tab' }}>
      <AnalyticsProvider defaultParams={{ screenName: 'Upsell' }}>{children}</AnalyticsProvider>
    </AnalyticsProvider>
  ));
  const destinations = [AnalyticsEventDestination.Firebase];
  await tracker.current.trackAnalyticsEvent({ defaultParams: call, destinations, parameters: { week: '2027-W02' } });
  await tracker.current.trackAnalyticsEvent({ defaultParams: { ...call, screenName: 'Cart' } });

  expect(sent()).toEqual([
    {
      defaultParams: { ...call, screenName: 'Upsell', tribe: 'Shopping Experience' },
      destinations,
      parameters: { brand: 'tovalo', week: '2027-W02', source: 'tab' },
    },
    expect.objectContaining({ defaultParams: { ...call, screenName: 'Cart', tribe: 'Shopping Experience' } }),
  ]);
});

it('refuses an event that lacks a required key, and names what it has', async () => {
  const outside = renderHook(useAnalytics).result;
  // A null value counts as missing, yet its key is still listed under what was provided, so
  // `screenName` appears in both lines of the message.
  await expect(
    outside.current.trackAnalyticsEvent({ defaultParams: { ...call, screenName: null as unknown as string } }),
  ).rejects.toThrow(
    [
      '🔴 Analytics Error: Missing required fields: screenName, tribe',
      'Available in context: none',
      'Provided in params: eventName, eventCategory, eventAction, eventLabel, screenName',
    ].join('\n'),
  );

  const inStore = renderIn(({ children }) => <AnalyticsProvider defaultParams={store}>{children}</AnalyticsProvider>);
  await expect(inStore.current.trackAnalyticsEvent({})).rejects.toThrow(
    'Missing required fields: eventName, eventCategory, eventAction, eventLabel\nAvailable in context: screenName, tribe',
  );
  // Neither refused event may reach the host, not even in part.
  expect(sent()).toEqual([]);
});

it('lets a screen track without waiting, also what is refused', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  const { result } = renderHook(useTrackEvent);
  // Lacks `screenName` and `tribe`, so it is refused; the two complete events after it must still
  // go out.
  result.current(call);
  result.current({ ...call, ...store }, { week: '2027-W01' });
  result.current({ ...call, ...store }, undefined, [AnalyticsEventDestination.Adjust]);
  // The tracking function gives nothing to wait for, so this lets the pending promises finish
  // before the assertions.
  await act(async () => {});

  // Comparing the whole list of calls also proves that the two complete events logged no error.
  expect(error.mock.calls).toEqual([[expect.objectContaining({ message: expect.stringContaining('screenName') })]]);
  // Without a list of destinations an event goes to Firebase; a list given by the call takes its
  // place.
  expect(sent()).toMatchObject([
    { destinations: ['Firebase'], parameters: { brand: 'tovalo', week: '2027-W01' } },
    { destinations: ['Adjust'], parameters: { brand: 'tovalo' } },
  ]);
});

it('carries global parameters up to the outermost scope', async () => {
  const outer = { current: undefined as ReturnType<typeof useAnalytics> | undefined };
  const inner = renderIn(({ children }) => (
    <AnalyticsProvider defaultParams={store} parameters={{ widget_selected_from: 'menu' }}>
      <Outer seen={outer} />
      <AnalyticsProvider>{children}</AnalyticsProvider>
    </AnalyticsProvider>
  ));
  const { setGlobalParameters } = inner.current;
  // The inner scope stores the parameter and passes it to the setter of the scope around it. `act`
  // lets both render again before the events are sent.
  act(() => setGlobalParameters({ widget_selected_from: 'banner' }));

  await inner.current.trackAnalyticsEvent({ defaultParams: call });
  await outer.current?.trackAnalyticsEvent({ defaultParams: call });
  // "banner" replaces the "menu" that the outer scope declared as a prop, because global
  // parameters are merged after the props.
  const parameters = { brand: 'tovalo', widget_selected_from: 'banner' };
  expect(sent()).toEqual([expect.objectContaining({ parameters }), expect.objectContaining({ parameters })]);
  // The function must stay the same after the update: an effect that depends on it would otherwise
  // run again and set the parameters in a loop.
  expect(inner.current.setGlobalParameters).toBe(setGlobalParameters);
});

it('reports a screen without asking the scope', async () => {
  // Rendered without a provider: a screen event needs neither `tribe` nor the other required keys.
  const tracker = renderHook(useAnalytics).result;
  await tracker.current.trackOpenScreenEvent({ screenName: 'Profile' });
  expect(sent()).toEqual([{ screenName: 'Profile', parameters: { brand: 'tovalo' } }]);
});

it('logs what a host without the module can not take, and fails nobody', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  removeHostModule('SharedModulesAnalyticsTracker');
  const tracker = renderIn(({ children }) => <AnalyticsProvider defaultParams={store}>{children}</AnalyticsProvider>);
  // Both calls must resolve although the module is gone; a rejection here would fail the test.
  await tracker.current.trackAnalyticsEvent({ defaultParams: call });
  await tracker.current.trackOpenScreenEvent({ screenName: 'Profile' });

  expect(error).toHaveBeenCalledWith('Error tracking analytics event:', expect.any(Error));
  expect(error).toHaveBeenCalledWith('Error tracking open screen event:', expect.any(Error));
  // Puts the host's modules back, which the hooks around each test don't do.
  installHost(host);
});
