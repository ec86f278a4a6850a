import { setupListeners } from '@bridge/repositories/setupListeners';
import { host } from '@simulator/testing/host';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScreenEntryProvider } from '../providers/entryProviders';
import { AuthGuard } from './AuthGuard';

it('waits for a host that says late who is signed in, and shows a guest the crash screen without a button', async () => {
  jest.useFakeTimers();
  for (const level of ['debug', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
  const { auth } = host.state.repositories;
  delete host.state.repositories.auth;
  await setupListeners();
  render(
    <ScreenEntryProvider>
      <AuthGuard stackName="store">
        <Text>Meals</Text>
      </AuthGuard>
    </ScreenEntryProvider>,
  );
  await pass(10_000);
  expect(screen.getByText('Initializing app...')).toBeOnTheScreen();

  host.push('auth', auth as object);
  await pass(0);
  expect(screen.getByTestId('error-boundary')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();

  host.signIn('active');
  await pass(0);
  expect(screen.getByText('Meals')).toBeOnTheScreen();
  host.signOut();
  await pass(0);
  expect(screen.getByTestId('error-boundary')).toBeOnTheScreen();
});
