import type { Auth } from '../auth';

const customer = (name: string): Auth => ({
  access_token: `token of ${name}`,
  token_type: 'Bearer',
  refresh_token: 'refresh',
  issued_at: 0,
  expires_in: 3600,
  refresh_expires_in: 3600,
  user_data: { id: name, username: `${name}@example.com` },
});

/** The layer as a new process loads it, with what the host's storage kept from the runs before. */
const launch = (stored: Record<string, string | boolean>) => {
  jest.resetModules();
  const { host } = require('@simulator/testing/host') as typeof import('@simulator/testing/host');
  for (const [key, value] of Object.entries(stored)) host.storage.set(key, value);
  const { setupListeners } = require('./setupListeners') as typeof import('./setupListeners');
  const { AuthDataAccess } = require('./auth') as typeof import('./auth');
  const { renderHook, waitFor } =
    require('@testing-library/react-native/pure') as typeof import('@testing-library/react-native');
  void setupListeners();
  const useAuth = () => ({
    isSignedIn: AuthDataAccess.queries.useIsSignedInState().data,
    auth: AuthDataAccess.queries.useAuthState().data,
    username: AuthDataAccess.queries.useUsernameState().data,
  });
  return { host, AuthDataAccess, waitFor, reader: renderHook(useAuth).result };
};

const storedToken = (auth: Auth) => ({ LOCALSTORE_CUSTOMER_TOKEN: JSON.stringify(auth) });

beforeEach(() => {
  // What is pushed is waited for; React needn't be told of each push beforehand.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  for (const level of ['debug', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
});

it('lets a stored token sign the customer in on a first launch, for that run only', async () => {
  const { host, reader, waitFor } = launch(storedToken(customer('ann')));
  await waitFor(() => expect(reader.current.isSignedIn).toBe(true));
  expect(reader.current.auth?.access_token).toBe('token of ann');
  expect(host.storage.getString('LOCALSTORE_CUSTOMER_TOKEN')).toBeNull();
  expect(host.storage.getBoolean('LOCALSTORE_HAS_LAUNCHED_BEFORE')).toBe(true);
});

it('keeps a stored token on later launches, and prefers the pushed one', async () => {
  const { host, reader, waitFor } = launch({
    ...storedToken(customer('ann')),
    LOCALSTORE_HAS_LAUNCHED_BEFORE: true,
  });
  await waitFor(() => expect(reader.current.auth?.access_token).toBe('token of ann'));
  expect(host.storage.getString('LOCALSTORE_CUSTOMER_TOKEN')).not.toBeNull();

  host.push('auth', { authToken: customer('bob') });
  await waitFor(() => expect(reader.current.username).toBe('bob@example.com'));
});

it('keeps the stored customer where the host pushes the token of a guest', async () => {
  const { host, reader, AuthDataAccess, waitFor } = launch({
    ...storedToken(customer('ann')),
    LOCALSTORE_HAS_LAUNCHED_BEFORE: true,
  });
  host.push('auth', { authToken: { ...customer('guest'), refresh_token: '' } });
  await waitFor(() => expect(reader.current).toMatchObject({ isSignedIn: true, auth: customer('ann') }));
  expect(await AuthDataAccess.queries.getAuthFromQueryClient()).toEqual(customer('ann'));
});

it('remembers whose token it was when a refreshed one does not say so', async () => {
  const { host, reader, waitFor } = launch({ LOCALSTORE_HAS_LAUNCHED_BEFORE: true });
  const { onCustomerGone } = require('./customerChange') as typeof import('./customerChange');
  const gone = jest.fn();
  host.push('auth', { authToken: customer('ann') });
  onCustomerGone(gone);

  const { user_data, ...refreshed } = { ...customer('ann'), access_token: 'refreshed' };
  host.push('auth', { authToken: refreshed });
  await waitFor(() => expect(reader.current.auth).toEqual({ ...refreshed, user_data }));
  expect(gone).not.toHaveBeenCalled();
  host.push('auth', { authToken: customer('bob') });
  expect(gone).toHaveBeenCalledTimes(1);
});

it.each(['the layer asks for a sign-out', 'the host signs the customer out'])(
  'does not sign in again with the stored token after %s',
  async (who) => {
    const { host, AuthDataAccess, reader, waitFor } = launch({
      ...storedToken(customer('ann')),
      LOCALSTORE_HAS_LAUNCHED_BEFORE: true,
    });
    await waitFor(() => expect(reader.current.isSignedIn).toBe(true));
    if (who.startsWith('the layer')) await AuthDataAccess.events.updateSignOut();
    else {
      host.push('auth', { authToken: customer('ann') });
      host.push('auth', {});
    }
    await waitFor(() => expect(reader.current).toMatchObject({ isSignedIn: false, auth: undefined }));
    expect(host.storage.getString('LOCALSTORE_CUSTOMER_TOKEN')).toBeNull();
  },
);

it('deletes a token at the sign-out that the host has stored since the layer loaded', async () => {
  const { host } = launch({ LOCALSTORE_HAS_LAUNCHED_BEFORE: true });
  host.push('auth', { authToken: customer('ann') });
  host.storage.set('LOCALSTORE_CUSTOMER_TOKEN', JSON.stringify(customer('ann')));
  host.push('auth', {});
  expect(host.storage.getString('LOCALSTORE_CUSTOMER_TOKEN')).toBeNull();
});

it('loads with an unreadable stored token, and counts a visitor without refresh token as signed out', async () => {
  const { host, reader, waitFor } = launch({ LOCALSTORE_CUSTOMER_TOKEN: '{broken' });
  host.push('auth', { authToken: { ...customer('guest'), refresh_token: '' } });
  await waitFor(() => expect(reader.current.auth?.access_token).toBe('token of guest'));
  expect(reader.current).toMatchObject({ isSignedIn: false, username: undefined });
});
