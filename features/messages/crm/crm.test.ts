import { queryClient } from '@bridge/queryClient';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { CustomerGoneError } from '@libs/network/common/CustomerGoneError';
import { FetchError } from '@libs/network/rest/FetchError';
import { type CastName, cast, getCustomerNumber } from '@simulator/cast';
import { gatewayControls } from '@simulator/gateway/controls';
import { installHost, removeHostModule } from '@simulator/host/modules';
import { host } from '@simulator/testing/host';
import { renderHook, waitFor } from '@testing-library/react-native';
import '@app/sign-out/forgetCustomer';
import { getSdkEnvironment, getTrackingEnvironment } from './iterable/config';
import { SharedModulesIterable } from './iterable/IterableSDKManager';
import { retryWithBackoff } from './retryWithBackoff';
import { setupCrmProvidersListener } from './setupCrmProvidersListener';
import { CrmEventName, useCrmTracking } from './tracking/useCrmTracking';
import { useEmbeddedMessageTracker } from './tracking/useEmbeddedMessageTracker';

let logError: jest.SpyInstance;
let logWarning: jest.SpyInstance;

beforeEach(async () => {
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
  logError = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  logWarning = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const listening = setupListeners();
  setupCrmProvidersListener();
  await listening;
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  host.signOut();
  host.reset();
  gatewayControls.reset();
});

const subscriberOf = (name: CastName) => `subscriber-${getCustomerNumber(cast[name])}`;
/** What the vendor's SDK was told, by call. */
const calls = (call: string) =>
  host.messaging.flatMap(({ name, argument }) => (name === call ? [argument?.values as unknown[]] : []));
const asked = (path: string) => gatewayControls.requests.filter((request) => request.path === path);
const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

const connect = async (name: CastName) => {
  host.signIn(name);
  await waitFor(() => expect(calls('answerTokenRequest').at(-1)).toEqual([expect.anything(), '[REDACTED]']));
};

it('starts the SDK for the customer who signs in, and asks for the subscriber only once', async () => {
  await connect('active');
  expect(calls('initialize')).toEqual([
    [
      expect.stringMatching(/01$/),
      expect.objectContaining({ dataRegion: 'EU', pushIntegrationName: 'com.tovalo.example' }),
    ],
  ]);
  expect(calls('setUserId')).toEqual([[subscriberOf('active')]]);
  expect(calls('updateUser')).toEqual([[{}, true]]);

  host.announceCustomer();
  await waitFor(() => expect(calls('setUserId')).toHaveLength(2));
  expect(asked('/api/subscriber')).toHaveLength(1);
});

it.each([
  ['signs in', () => host.signIn('cancelled')],
  ['is announced', () => host.emit('setupCrmProviders', { customer_id: '1', country: 'US' })],
])('gives up a start that is still under way when somebody else %s', async (_, follow) => {
  host.storage.remove(`crm.sps.id.de.${getCustomerNumber(cast.german)}`);
  const release = gatewayControls.hold('/api/subscriber', 'german');
  host.signIn('german');
  await waitFor(() => expect(asked('/api/subscriber')).toHaveLength(1));
  follow();
  release();
  await settle();
  expect(calls('setUserId')).not.toContainEqual([subscriberOf('german')]);
});

it('gives the SDK no token, message or event after the sign-out', async () => {
  await connect('active');
  const isTokenHeld = () => queryClient.getQueriesData({ queryKey: ['auth-token'] }).length > 0;
  const offer = (isRead: boolean) => {
    host.emit('messagingMessageOffered', { requestId: 'offer', message: { id: 'm1', isRead } });
    return calls('answerMessageOffer').at(-1)?.[1];
  };
  expect(isTokenHeld()).toBe(true);
  expect([offer(false), offer(true)]).toEqual(['show', 'skip']);
  await SharedModulesIterable.trackEvent('seen', {});

  host.signOut();
  expect(isTokenHeld()).toBe(false);
  expect(offer(false)).toBe('skip');
  host.emit('messagingTokenRequested', { requestId: 'late' });
  await waitFor(() => expect(calls('answerTokenRequest').at(-1)).toEqual(['late', null]));
  await SharedModulesIterable.trackEvent('unseen', {});
  expect(calls('trackEvent')).toEqual([['seen', {}]]);
});

it.each([
  ['a malformed announcement', () => host.emit('setupCrmProviders', { customer_id: 7 } as never), /^Malformed/],
  [
    'a subscriber whom the gateway does not know',
    () => host.emit('setupCrmProviders', { customer_id: '', country: '' }),
    /^Failed to initialize CRM providers/,
  ],
  [
    'a host without the SDK',
    () => {
      removeHostModule('SharedModulesMessaging');
      host.signIn('active');
    },
    /^Failed to initialize Iterable CRM system/,
  ],
])('survives %s', async (_, announce, message) => {
  announce();
  await waitFor(() => expect(logError).toHaveBeenCalledWith(expect.stringMatching(message)));
  installHost(host);
  await connect('active');
});

describe('a failed request', () => {
  const fail = (status?: number) => async () => {
    throw new FetchError('Failed', status ? new Response(null, { status }) : undefined);
  };
  const operationName = 'fetch auth token';

  beforeEach(() => jest.useFakeTimers());

  it('is repeated after ever longer waits, up to ten attempts', async () => {
    const operation = jest.fn(fail(503));
    const outcome = retryWithBackoff(operation, { operationName }).catch((error) => error);
    for (let attempt = 1; attempt < 10; attempt++) {
      await jest.advanceTimersByTimeAsync(300 * 2 ** (attempt - 1) - 1);
      expect(operation).toHaveBeenCalledTimes(attempt);
      await jest.advanceTimersByTimeAsync(1);
    }
    expect(await outcome).toBeInstanceOf(FetchError);
    expect(operation).toHaveBeenCalledTimes(10);
    expect(logWarning).toHaveBeenLastCalledWith('[CRM] Failed to fetch auth token (attempt 9). Retrying...');
  });

  it('is final when the gateway refuses it', async () => {
    const operation = jest.fn(fail(404));
    await expect(retryWithBackoff(operation, { operationName })).rejects.toBeInstanceOf(FetchError);
    expect(operation).toHaveBeenCalledTimes(1);
  });

  it('is not repeated on behalf of the next customer', async () => {
    host.signIn('active');
    const operation = jest.fn(fail());
    const outcome = retryWithBackoff(operation, { operationName }).catch((error) => error);
    await jest.advanceTimersByTimeAsync(0);
    host.signIn('cancelled');
    expect(await outcome).toBeInstanceOf(CustomerGoneError);
    expect(operation).toHaveBeenCalledTimes(1);
  });
});

it.each([
  ['https://gateway.tovalo.example', 'live', 'live'],
  ['https://staging.tovalo.example', 'staging', 'staging'],
  ['https://gateway-QA.tovalo.example', 'staging', 'live'],
  ['', 'staging', 'staging'],
])('knows the environment of "%s"', (baseUrl, sdk, tracking) => {
  expect([getSdkEnvironment(baseUrl), getTrackingEnvironment(baseUrl)]).toEqual([sdk, tracking]);
});

describe('events', () => {
  it('go to analytics and to the SDK, and a failure of one does not stop the other', async () => {
    await connect('active');
    const { result } = renderHook(useCrmTracking);
    const eventName = CrmEventName.embbeded_message_click;
    // Outside a screen's scope, analytics refuses the event.
    await result.current.customTrackCrmEvent({ eventName, dataFields: { place: 'home' } });
    expect(calls('trackEvent')).toEqual([[eventName, { place: 'home' }]]);

    host.answer('messaging.trackEvent', () => Promise.reject(new Error('Offline')));
    await result.current.customTrackCrmEvent({ eventName });
    expect(logError).toHaveBeenCalledWith('[CRM] Iterable adapter track failed');
  });

  it("of embedded messages go to the vendor with the subscriber's token", async () => {
    const message = { id: 'm1', metadata: { placementId: 7 } };
    await renderHook(useEmbeddedMessageTracker).result.current.trackMessageReceived(message);
    await connect('active');
    const { result } = renderHook(useEmbeddedMessageTracker);
    const userId = subscriberOf('active');
    const sent = () => gatewayControls.requests.filter(({ path }) => path.includes('embedded-messaging'));
    await waitFor(async () => {
      await result.current.trackButtonClick({}, message);
      expect(sent()).not.toEqual([]);
    });
    await result.current.trackMessageImpression(message);
    await result.current.trackMessageReceived({ id: 'm2' } as never);

    expect(sent().map(({ path, body }) => [path.split('/').at(-1), body])).toEqual([
      ['click', { userId, messageId: 'm1', placementId: 7, clickedUrl: '' }],
      [
        'session',
        {
          userId,
          impressions: [{ displayCount: 1, displayDuration: 0, messageId: 'm1', placementId: 7 }],
          session: { id: expect.any(String), start: expect.any(Number), end: expect.any(Number) },
        },
      ],
    ]);
    expect(logWarning).toHaveBeenCalledWith('Failed to track embedded message received:', expect.any(TypeError));
  });
});
