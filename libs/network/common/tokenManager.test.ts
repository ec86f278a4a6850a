import { setupListeners } from '@bridge/repositories/setupListeners';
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
