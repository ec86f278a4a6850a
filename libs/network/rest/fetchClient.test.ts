/*
 * Runs the REST client against a simulated gateway and host, and checks token refresh, the single
 * repeat after a 401, a change of customer in mid-call, guests, kinds of failure and the written
 * address. `gatewayControls` decides how the gateway answers and records what reached it; `host`
 * pushes tokens and answers the client's requests for refresh and sign-out. Both are shared by all
 * tests, so they are cleared and a customer is signed in before each one.
 */
import { setupListeners } from '@bridge/repositories/setupListeners';
import { issueAuth } from '@simulator/cast';
import { gatewayControls } from '@simulator/gateway/controls';
import { host } from '@simulator/testing/host';
import { waitFor } from '@testing-library/react-native';
import { DEFAULT_REQUEST_TIMEOUT } from '../common/timeout';
import { isFetchError } from './FetchError';
import { getInternalFetch } from './fetchClient';
import { isTimeoutError } from './request';

const CUSTOMER = 'active~rest';
const PATH = '/api/plans';

const callPlans = () => getInternalFetch()(PATH, ['customer.plans']);
/**
 * Turns a rejection into a value and handles it at once, so a call can fail while the test does
 * something else. A call that succeeds gives undefined, which the assertions on the error then
 * reject.
 */
const failure = (call: Promise<unknown>) =>
  call.then(
    () => undefined,
    (error: Error) => error,
  );
const refreshToken = jest.fn(() => host.refreshToken());
/**
 * The token is old enough that the next call asks the host for a new one before it sends anything.
 */
const expireToken = () => host.push('auth', { authToken: issueAuth(CUSTOMER, { age: 3550 }) });

beforeAll(() => {
  jest.spyOn(console, 'debug').mockImplementation();
  return setupListeners();
});

beforeEach(() => {
  // Set up anew for each test, because `afterEach` restores the console.
  for (const level of ['debug', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  gatewayControls.reset();
  host.answers.clear();
  host.events.length = 0;
  host.answer('updateRefreshAuthToken', refreshToken);
  host.signIn(CUSTOMER);
  // Forgets the recorded calls but keeps the implementation.
  refreshToken.mockClear();
});

afterEach(() => jest.restoreAllMocks());

it('lets all calls that find an expired token share one refresh', async () => {
  expireToken();

  const responses = await Promise.all([callPlans(), callPlans(), callPlans()]);

  expect(responses.map(({ ok }) => ok)).toEqual([true, true, true]);
  expect(refreshToken).toHaveBeenCalledTimes(1);
});

it('fails every waiting call when the host refuses the refresh, and asks anew for the next one', async () => {
  expireToken();
  // Throws for one refresh only; the third call below gets the normal answer again.
  refreshToken.mockImplementationOnce(() => {
    throw new Error('offline');
  });

  const failures = await Promise.all([callPlans(), callPlans()].map(failure));
  expect(failures.map((error) => error?.message)).toEqual(['Token refresh failed', 'Token refresh failed']);
  // The refresh comes before the send, so the gateway saw neither call.
  expect(gatewayControls.requests).toEqual([]);

  expect((await callPlans()).ok).toBe(true);
  expect(refreshToken).toHaveBeenCalledTimes(2);
});

it('renews a refused token and sends the call once more, never a third time', async () => {
  gatewayControls.failOnce(PATH, 401);
  expect((await callPlans()).ok).toBe(true);
  expect(gatewayControls.requests).toHaveLength(2);

  // This refusal lasts until `stopFailing`. The call is sent, refused, sent again and refused for
  // good: two requests on top of the earlier two make four.
  const stopFailing = gatewayControls.fail(PATH, { status: 401 });
  expect(await failure(callPlans())).toMatchObject({ name: 'FetchError', status: 401 });
  expect(gatewayControls.requests).toHaveLength(4);
  stopFailing();
});

it('never sends a call of one customer in the name of the next', async () => {
  // With `hold` the gateway keeps back its 401 until `refuse` is called, which leaves room to
  // change the customer between request and answer.
  const refuse = gatewayControls.fail(PATH, { status: 401, hold: true });
  const refused = failure(callPlans());
  // The request has to be out before the next customer signs in; otherwise the call would stop
  // before its send, and the check after the answer would go untested.
  await waitFor(() => expect(gatewayControls.requests).toHaveLength(1));
  host.signIn('cancelled~rest');
  refuse();
  expect(await refused).toMatchObject({ name: 'CustomerGoneError' });
  expect(gatewayControls.requests.map(({ customer }) => customer)).not.toContain('cancelled~rest');
});

it('ends an unanswered refresh with its customer, and refreshes for the next one', async () => {
  expireToken();
  host.silence('updateRefreshAuthToken');
  const calls = [failure(callPlans()), failure(callPlans())];
  // Waits until the refresh has reached the host, so both calls hang on it when the customer
  // changes.
  await waitFor(() => expect(host.events.at(-1)?.name).toBe('updateRefreshAuthToken'));

  host.signIn('new~rest');
  host.push('auth', { authToken: issueAuth('new~rest', { age: 3550 }) });
  host.answer('updateRefreshAuthToken', refreshToken);
  const next = [callPlans(), callPlans()];

  for (const call of calls) expect(await call).toMatchObject({ message: 'Token refresh failed' });
  for (const call of next) expect((await call).ok).toBe(true);
  // The silenced refresh never ran this mock, so the one call counted is the refresh that both
  // calls of the new customer share.
  expect(refreshToken).toHaveBeenCalledTimes(1);
  expect(gatewayControls.requests.map(({ customer }) => customer)).toEqual(['new~rest', 'new~rest']);
});

it('does not throw out a customer who signs in while the call of a guest begins', async () => {
  host.signOut();
  // The call runs up to its first `await` as a guest's, and the sign-in on the next line happens
  // before it can go on.
  const call = callPlans();
  host.signIn(CUSTOMER);
  expect((await call).ok).toBe(true);
  expect(host.events.map(({ name }) => name)).not.toContain('updateSignOut');
});

it('sends a guest without an authorisation header, and asks for the sign-out each time, refused or not', async () => {
  const send = jest.spyOn(globalThis, 'fetch');
  const signOut = jest.fn(() => Promise.reject(new Error('refused')));
  host.answer('updateSignOut', signOut);
  // Two kinds of guest: one with a token long expired, one with no token at all.
  for (const record of [{ authToken: issueAuth(CUSTOMER, { age: 1e9 }) }, {}]) {
    host.push('auth', record);
    signOut.mockClear();
    expect(await failure(callPlans())).toMatchObject({ status: 401 });
    // Before the request, and once the gateway has refused it.
    expect(signOut).toHaveBeenCalledTimes(2);
  }
  for (const [, init] of send.mock.calls) expect(JSON.stringify(init?.headers ?? {})).not.toMatch(/authorization/i);
});

it('tells an answer with an error status, a broken connection and a time-out apart', async () => {
  gatewayControls.failOnce(PATH, 503);
  const refused = await failure(callPlans());
  expect(isFetchError(refused) && refused.response?.status).toBe(503);

  const mend = gatewayControls.fail(PATH, { drop: true });
  // A dropped connection gives the same error class as the 503 above, but without a response; that
  // is how callers tell them apart.
  expect(await failure(callPlans())).toMatchObject({ name: 'FetchError', response: undefined });
  mend();

  // Fake timers start only here, so the eight seconds pass at once. The real ones return at the
  // end of the test.
  jest.useFakeTimers();
  const release = gatewayControls.hold(PATH);
  const hanging = failure(callPlans());
  await jest.advanceTimersByTimeAsync(DEFAULT_REQUEST_TIMEOUT);
  const late = await hanging;
  expect(isTimeoutError(late) && late.message).toBe('Request timed out after 8000ms');
  release();
  jest.useRealTimers();
});

it('writes the address as the gateway expects it and follows a new base URL', async () => {
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{}'));
  // Taken before the base URL changes: the same function must follow, since the address is looked
  // up for each request.
  const fetch = getInternalFetch();

  await fetch(PATH, ['a'], { query: { country: 'DE', locale: 'de-DE', name: 'a b', left: undefined } });
  await host.configure({ baseUrl: 'http://other.test/' });
  await fetch(PATH, ['a'], { method: 'POST', data: { week: 1 } });

  expect(send.mock.calls[0]?.[0]).toBe('http://gateway.test/api/plans?country=DE&locale=de-DE&name=a+b');
  // The slash that ends the base URL and the one that begins the path both stay, and "?" is
  // written even without a query.
  expect(send.mock.calls[1]).toMatchObject(['http://other.test//api/plans?', { method: 'POST', body: '{"week":1}' }]);
  await host.configure({ baseUrl: 'http://gateway.test' });
});
