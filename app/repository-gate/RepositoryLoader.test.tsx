import { issueAuth } from '@simulator/cast';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { withNavigationEntryProvider } from '../providers/withEntryProvider';
import { registerStack } from '../registration/registerRoot';

const Meals = () => <Text>Twelve meals</Text>;
registerStack('Gated', () =>
  withNavigationEntryProvider(Meals, undefined, { appConfig: ['country'], plan: ['planId'] }),
);

beforeEach(() => {
  for (const level of ['debug', 'log', 'warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation(() => undefined);
  }
});

it('waits for the records that a stack requires, and requires only the market of a guest', async () => {
  await renderRoot('GatedStack', { customer: 'active' });
  expect(await screen.findByText('Twelve meals')).toBeOnTheScreen();
  screen.unmount();

  await renderRoot('GatedStack');
  expect(await screen.findByText('Twelve meals')).toBeOnTheScreen();
});

it('waits for the plan of a customer who signs in while the stack is shown', async () => {
  const { host } = await renderRoot('GatedStack');
  await screen.findByText('Twelve meals');

  await act(async () => host.push('auth', { authToken: issueAuth('active') }));
  expect(await screen.findByText('Initializing app...')).toBeOnTheScreen();
  await act(async () => host.push('plan', { planId: '1' }));
  expect(await screen.findByText('Twelve meals')).toBeOnTheScreen();
});

it('shows the crash screen when the host leaves out a required property', async () => {
  const { host } = await renderRoot('GatedStack', { customer: 'active' });
  await screen.findByText('Twelve meals');
  screen.unmount();

  host.push('plan', { subscriptionId: '1' });
  await renderRoot('GatedStack');
  expect(await screen.findByTestId('error-boundary', undefined, { timeout: 4000 })).toBeOnTheScreen();
});
