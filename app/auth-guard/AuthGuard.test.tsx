import { setupListeners } from '@bridge/repositories/setupListeners';
import { host } from '@simulator/testing/host';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScreenEntryProvider } from '../providers/ScreenEntryProvider';
import { AuthGuard } from './AuthGuard';
import { SignedOut } from './SignedOut';

it('leads back to the sign-in where the host leaves a root mounted after a sign-out', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  host.signIn('active');
  await setupListeners();
  render(
    <ScreenEntryProvider>
      <AuthGuard stackName="store" fallback={<SignedOut />}>
        <Text>Meals</Text>
      </AuthGuard>
    </ScreenEntryProvider>,
  );
  expect(await screen.findByText('Meals')).toBeOnTheScreen();

  act(() => host.signOut());
  await userEvent.setup().press(await screen.findByRole('button', { name: 'Log in' }));
  expect(host.events.at(-1)).toEqual({ name: 'triggerNavigateToLogIn' });
  act(() => host.signIn('new'));
  expect(await screen.findByText('Meals')).toBeOnTheScreen();
});
