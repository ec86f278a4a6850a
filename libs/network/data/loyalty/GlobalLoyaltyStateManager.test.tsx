import { queryClient } from '@bridge/queryClient';
import { LoyaltyProgramState } from '@bridge/repositories/loyalty';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { host } from '@simulator/testing/host';
import { act, render } from '@testing-library/react-native';
import { GlobalLoyaltyStateManager } from './GlobalLoyaltyStateManager';

const { notEligible, eligibleToOptIn, loyaltyUser } = LoyaltyProgramState;

const push = (loyaltyProgramState: LoyaltyProgramState) =>
  act(async () => {
    host.push('loyaltyProgramState', { loyaltyProgramState });
    await jest.advanceTimersByTimeAsync(1);
  });

it('refreshes benefits, prices and programme once for each join and leave, however many roots are mounted', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  jest.useFakeTimers();
  await setupListeners();
  host.push('loyaltyProgramState', { loyaltyProgramState: eligibleToOptIn });
  const invalidate = jest.spyOn(queryClient, 'invalidateQueries');
  const invalidated = () => {
    const ids = invalidate.mock.calls.map(([filters]) => filters?.queryKey?.[0]);
    invalidate.mockClear();
    return ids;
  };
  const everything = [
    'customer-wallet.deliveryBenefits',
    'customer-wallet.benefitDistribution',
    'customer-wallet.standaloneWallet',
    'cart.price',
    'loyalty-program.program',
    'loyalty-program.enrollments',
  ];
  const roots = [1, 2, 3].map(() => render(<GlobalLoyaltyStateManager />));
  expect(invalidated()).toEqual([]);

  await push(loyaltyUser);
  expect(invalidated()).toEqual(everything);
  await push(eligibleToOptIn);
  expect(invalidated()).toEqual(everything);

  await push(notEligible);
  await push(loyaltyUser);
  await push(notEligible);
  await push(eligibleToOptIn);
  expect(invalidated()).toEqual([]);

  await push(loyaltyUser);
  await push(notEligible);
  await push(eligibleToOptIn);
  expect(invalidated()).toEqual(everything);
  await push(loyaltyUser);
  expect(invalidated()).toEqual([]); // The same transition again, too soon to be told from an echo.

  await push(notEligible);
  await push(eligibleToOptIn);
  jest.advanceTimersByTime(60 * 1000);
  await push(loyaltyUser);
  expect(invalidated()).toEqual(everything);

  for (const root of roots) root.unmount();
  queryClient.clear();
});
