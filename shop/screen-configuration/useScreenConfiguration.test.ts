import { queryClient } from '@bridge/queryClient';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { gatewayControls } from '@simulator/gateway/controls';
import { host } from '@simulator/testing/host';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ScreenWidget } from './screenConfiguration';
import { useScreenConfiguration } from './useScreenConfiguration';

const PATH = '/api/screens/store_dinners';
const breakfast = expect.objectContaining({ id: 'breakfast' });
const fallbackConfig: ScreenWidget[] = [];

const ask = (options: object = {}) =>
  renderHook(() => useScreenConfiguration({ screenName: 'store_dinners', week: '2027-W03', ...options })).result;
const attempts = () => gatewayControls.requests.filter(({ path }) => path === PATH).length;

beforeAll(() => setupListeners());

beforeEach(() => {
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
  gatewayControls.reset();
  queryClient.removeQueries({ queryKey: ['screens.configuration'] });
  const { queries, ...options } = queryClient.getDefaultOptions();
  queryClient.setDefaultOptions({ ...options, queries: { ...queries, retryDelay: 1 } });
  host.signIn('active~screens');
});

it('asks once for all who want the same screen, and nothing for who wants none', async () => {
  expect(ask({ enabled: false }).current).toEqual({ status: 'idle' });
  const [first, second] = [ask(), ask()];
  await waitFor(() => expect(second.current).toEqual({ status: 'success', data: [breakfast] }));
  expect(first.current).toEqual(second.current);
  expect(attempts()).toBe(1);
});

it.each([
  ['a client error at once', 429, { retryCount: 1 }, 1],
  ['a failing server after three attempts', 503, { retryCount: 1 }, 3],
  ['a failing server after five attempts by default', 503, {}, 5],
])('takes %s, and leaves the next screen in peace', async (_, status, options, expected) => {
  gatewayControls.fail(PATH, { status });
  const result = ask(options);
  await waitFor(() => expect(result.current).toMatchObject({ status: 'error', error: { status } }));
  expect(ask({ fallbackConfig }).current).toEqual({ status: 'success', data: fallbackConfig });
  expect(attempts()).toBe(expected);
});

it('shows what stands in for one that failed until the next answer is there', async () => {
  const recover = gatewayControls.fail(PATH, { status: 404 });
  const result = ask({ fallbackConfig });
  await waitFor(() => expect(result.current).toEqual({ status: 'success', data: fallbackConfig }));
  recover();
  const release = gatewayControls.hold(PATH);
  act(() => void queryClient.refetchQueries({ queryKey: ['screens.configuration'] }));
  await waitFor(() => expect(attempts()).toBe(2));
  expect(result.current).toEqual({ status: 'success', data: fallbackConfig });
  release();
  await waitFor(() => expect(result.current).toEqual({ status: 'success', data: [breakfast] }));
});
