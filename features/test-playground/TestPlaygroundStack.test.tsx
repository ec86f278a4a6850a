import { onSignOut } from '@app/sign-out/onSignOut';
import { queryClient } from '@bridge/queryClient';
import { renderRoot } from '@simulator/testing/renderRoot';
import { screen, waitFor } from '@testing-library/react-native';

const STACK = 'TestPlaygroundStack';

beforeEach(() => {
  for (const level of ['debug', 'log', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation(() => undefined);
  }
});

it('signs in through the host, switches the plan, and leaves nothing behind after signing out', async () => {
  const reset = jest.fn();
  const stop = onSignOut(reset);
  const { user, host } = await renderRoot(STACK);

  await user.type(await screen.findByTestId('username-input'), 'alma@example.com');
  await user.type(screen.getByTestId('password-input'), 'wrong');
  await user.press(screen.getByTestId('signin-button'));
  expect(await screen.findByText('Wrong Credentials')).toBeOnTheScreen();

  await user.clear(screen.getByTestId('password-input'));
  await user.type(screen.getByTestId('password-input'), 'dinner');
  await user.press(screen.getByTestId('signin-button'));
  expect(await screen.findByText('Username is alma@example.com')).toBeOnTheScreen();
  expect(await screen.findByTestId('plan-button')).toBeDisabled();
  expect(JSON.stringify([host.events, host.tracked])).not.toContain('dinner');

  await user.press(screen.getByRole('button', { name: 'Logout' }));
  expect(await screen.findByTestId('username-input')).toBeOnTheScreen();
  await waitFor(() => expect(reset).toHaveBeenCalled());
  expect(queryClient.getQueriesData({ queryKey: ['customer.subscriptions'] }).filter(([, data]) => data)).toEqual([]);
  stop();
});

it('shows the crash screen in place of the form, and restarts the app from it', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { user, host } = await renderRoot(STACK);
  await user.press(await screen.findByRole('button', { name: 'Launch Error Boundary' }));

  expect(await screen.findByTestId('error-boundary')).toBeOnTheScreen();
  expect(host.events.map(({ name }) => name)).toContain('reportError');
  await user.press(screen.getByTestId('restart-button'));
  expect(host.events.at(-1)).toEqual({ name: 'restart' });
});
