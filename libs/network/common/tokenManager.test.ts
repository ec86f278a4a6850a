import { setupListeners } from '@bridge/repositories/setupListeners';
import { issueAuth } from '@simulator/cast';
import { host } from '@simulator/testing/host';
import { getValidAuth } from './tokenManager';

beforeEach(() => {
  for (const level of ['debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});

afterEach(() => jest.useRealTimers());

it('signs nobody out while the host has not said who is signed in', async () => {
  jest.useFakeTimers();
  for (const event of ['startListening', 'getRepository']) host.silence(event);
  await setupListeners();
  const early = getValidAuth();
  await jest.advanceTimersByTimeAsync(2000);
  expect(await early).toBeUndefined();

  host.signIn('active');
  expect(await getValidAuth()).toMatchObject({ user_data: expect.any(Object) });
  expect(host.events.map(({ name }) => name)).not.toContain('updateSignOut');
});

it('asks for one token on a phone whose clock is ahead, not for one before each request', async () => {
  const refresh = jest.fn(() => host.push('auth', { authToken: issueAuth('active', { age: 2 * 3600 }) }));
  host.answer('updateRefreshAuthToken', refresh);
  refresh();
  const first = await getValidAuth();
  expect(refresh).toHaveBeenCalledTimes(2);
  expect(await getValidAuth()).toEqual(first);
  expect(refresh).toHaveBeenCalledTimes(2);
});

it('fails the requests that wait for a host that never answers, and asks it again with the next one', async () => {
  jest.useFakeTimers();
  host.push('auth', { authToken: issueAuth('new', { age: 24 * 3600 }) });
  host.silence('updateRefreshAuthToken');
  const waiting = Promise.allSettled([getValidAuth(), getValidAuth()]);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await waiting).toMatchObject(Array(2).fill({ reason: { message: 'Token refresh failed' } }));

  host.answer('updateRefreshAuthToken', () => host.push('auth', { authToken: issueAuth('new') }));
  expect(await getValidAuth()).toMatchObject({ expires_in: 3600 });
});
