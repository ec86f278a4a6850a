import { queryClient } from '@bridge/queryClient';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { host } from '@simulator/testing/host';
import './forgetCustomer';
import { onSignOut } from './onSignOut';

it.each([
  ['signs out', () => host.signOut()],
  ['gives way to another one', () => host.signIn('cancelled')],
  ['signs out and another one signs in at once', () => [host.signOut(), host.signIn('cancelled')]],
])('keeps nothing of a customer who %s while no root is mounted', async (_, change) => {
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
  const reset = jest.fn();
  const stop = onSignOut(reset);
  await setupListeners();
  host.signIn('active');
  reset.mockClear();
  queryClient.setQueryData(['customer.info'], { firstName: 'Alma' });

  host.refreshToken();
  expect(reset).not.toHaveBeenCalled();

  change();
  expect(queryClient.getQueryData(['customer.info'])).toBeUndefined();
  expect(reset).toHaveBeenCalledTimes(1);
  stop();
});
