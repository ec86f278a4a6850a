/*
 * Renders the stack against a simulated host and gateway. The tests play the page by calling the
 * web view's navigation callback, play the host by emitting its signals, and make requests fail or
 * wait. They then check the calls on the web view, the requests sent to the host and what is on
 * the screen. Steps within a test build on each other, since the current tab and the hidden bar
 * carry over.
 */
import { Brand } from '@bridge/brands';
import { NavigationBarDataAccess } from '@bridge/repositories/navigationBar';
import { gatewayControls } from '@simulator/gateway/controls';
import { host } from '@simulator/testing/host';
import { renderRoot } from '@simulator/testing/renderRoot';
import { WebView } from '@simulator/testing/WebView';
import { act, screen, waitFor } from '@testing-library/react-native';
import { TEST_IDS } from '../reactivation/testIds';
import { SCREEN_NAME, WEBVIEW_TEST_ID } from './constants';
import { isWhitelistedUrl, shouldHideBottomBarPath } from './dashboard/linkRules';

const SITE = 'https://www.korvane.example';
const DASHBOARD = `${SITE}/program-dashboard`;
const { updateNavbarVisibility } = NavigationBarDataAccess.events.NavigationBarEvents;

const findPage = () => screen.findByTestId(WEBVIEW_TEST_ID);
/** What the page reports of itself while it loads. */
const visit = (url: string) =>
  act(() =>
    screen
      .getByTestId(WEBVIEW_TEST_ID, { includeHiddenElements: true })
      .props.onNavigationStateChange({ url, canGoBack: true }),
  );
/**
 * Empties the host's list of events and returns the payloads of the bar requests, so each call
 * sees only what came since the one before. Events of other kinds are dropped with them.
 */
const takeBarRequests = () =>
  host.events.splice(0).flatMap(({ name, argument }) => (name === updateNavbarVisibility ? [argument?.payload] : []));
const HIDE = '{"isVisible":false}';
const SHOW = '{"isVisible":true}';

beforeEach(() => {
  for (const level of ['debug', 'log', 'info'] as const) jest.spyOn(console, level).mockImplementation();
});

it('keeps the pages of the programme, and opens each other one once over them', async () => {
  // Spying on the prototype catches the instance that is created later by rendering.
  const goBack = jest.spyOn(WebView.prototype, 'goBack');
  const { user } = await renderRoot('ProgramsStack', { customer: 'programme' });
  expect((await findPage()).props.source.uri).toBe(DASHBOARD);

  // Three reports of the same page count as one, so goBack stands at 1 after the first round. The
  // second round shows that the link opens again once its screen has been closed.
  for (const time of [1, 2]) {
    for (const _state of ['starts', 'loads', 'ends']) visit(`${SITE}/terms`);
    expect(goBack).toHaveBeenCalledTimes(time);
    expect((await screen.findByTestId('webview')).props.source).toEqual({ uri: `${SITE}/terms` });
    await user.press(screen.getByTestId('closeExternalLinkView'));
    await waitFor(() => expect(screen.queryByTestId('webview')).toBeNull());
  }
  // The path is /login, but /program in the query is enough to stay inside, so the count remains
  // 2.
  visit(`${SITE}/login?next=/program`);
  expect(goBack).toHaveBeenCalledTimes(2);
  // The sign-in page leaves room for the button; it is absent because of this customer's
  // subscriptions.
  expect(screen.queryByTestId('programs-reactivation-button')).toBeNull();
});

it('hides the host’s bar where meals are chosen, while that is on the home tab', async () => {
  const { unmount } = await renderRoot('ProgramsStack', { customer: 'programme' });
  await findPage();
  // Drops the requests made while starting, so that the next check begins with an empty list.
  takeBarRequests();

  visit(`${SITE}/program?week=2027-W02`);
  visit(DASHBOARD);
  expect(takeBarRequests()).toEqual([HIDE, SHOW]);
  act(() => host.emit('tabStateChanged', { tabName: 'Menu' }));
  visit(`${SITE}/program`);
  // The first SHOW answers the change of tab, the second comes from the meal page, which hides the
  // bar only on the home tab.
  expect(takeBarRequests()).toEqual([SHOW, SHOW]);
  act(() => host.emit('tabStateChanged', { tabName: 'Home' }));
  visit(`${SITE}/program`);
  expect(takeBarRequests()).toEqual([SHOW, HIDE]);
  unmount();
  // The last page had hidden the bar, so unmounting asks for it once more.
  expect(takeBarRequests()).toEqual([SHOW]);
});

it('loads the dashboard anew once the customer’s plans are known again, and not after a failure', async () => {
  const reload = jest.spyOn(WebView.prototype, 'reload');
  const { gateway } = await renderRoot('ProgramsStack', { customer: 'programme' });
  await findPage();
  const countReads = () => gateway.requests.filter(({ path }) => path.endsWith('/subscriptions')).length;
  // Expects exactly one more read, then waits another 20 ms. Without that pause the check for no
  // reload could pass before a reload had its chance.
  const signal = async (send: () => void) => {
    const reads = countReads();
    act(send);
    await waitFor(() => expect(countReads()).toBe(reads + 1));
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  };

  // Only one read fails: the first signal reloads nothing, the second brings the count to 1.
  gateway.failOnce('/api/customers/me/subscriptions');
  await signal(() => host.emit('subscriptionsChanged'));
  expect(reload).not.toHaveBeenCalled();
  await signal(() => host.emit('subscriptionsChanged'));
  expect(reload).toHaveBeenCalledTimes(1);
  // The tab's name is in capitals here and Home in other tests; both have to count as the home
  // tab.
  await signal(() => host.emit('tabStateChanged', { tabName: 'HOME' }));
  expect(reload).toHaveBeenCalledTimes(2);
});

it('keeps the dashboard while plans that could not be read are asked for again', async () => {
  const path = '/api/customers/me/subscriptions';
  // Set before rendering, so that the very first read of the plans fails.
  gatewayControls.failOnce(path);
  await renderRoot('ProgramsStack', { customer: 'programme' });
  await findPage();
  // Holds the second read open, so that the screen can be checked while the answer is still
  // pending.
  const release = gatewayControls.hold(path);
  await act(async () => host.emit('tabStateChanged', { tabName: 'Home' }));
  expect(screen.getByTestId(WEBVIEW_TEST_ID)).toBeOnTheScreen();
  await act(async () => release());
});

it('leads to the supplements and back, and offers to take up a cancelled plan', async () => {
  const { user } = await renderRoot('ProgramsStack', { customer: 'programmeAndSisterBrand' });
  await findPage();
  // This customer can reactivate, yet the meal page on the home tab keeps the button away until
  // the dashboard is back.
  visit(`${SITE}/program`);
  expect(screen.queryByTestId('programs-reactivation-button')).toBeNull();
  visit(DASHBOARD);
  await user.press(await screen.findByTestId(TEST_IDS.GLOBAL_REACTIVATION_BUTTON));
  expect(host.events.at(-1)).toEqual({
    name: 'openReactivationWebview',
    argument: { payload: '{"queryParameters":{}}' },
  });

  expect(host.tracked).toContainEqual(
    expect.objectContaining({
      argument: expect.objectContaining({
        defaultParams: expect.objectContaining({ eventName: 'Reactivate_CTAclick', screenName: SCREEN_NAME }),
      }),
    }),
  );

  await user.press(screen.getByText('Supplements'));
  expect(screen.queryByTestId(WEBVIEW_TEST_ID)).toBeNull();
  await user.press(screen.getByTestId('return-to-korvane-meals-button'));
  expect(await findPage()).toBeOnTheScreen();
});

it('leaves it to the page what a guest sees, and opens it anew for a customer', async () => {
  await renderRoot('ProgramsStack', { brand: Brand.korvane });
  expect(await findPage()).toBeOnTheScreen();
  // Holding the answer makes the time without a web view long enough to be observed.
  const release = gatewayControls.hold('/api/customers/me/subscriptions');
  act(() => host.signIn('programme'));
  await waitFor(() => expect(screen.queryByTestId(WEBVIEW_TEST_ID)).toBeNull());
  release();
  expect(await findPage()).toBeOnTheScreen();
});

// The columns are the address, whether it stays inside and whether it hides the bar. /programs/all
// contains /program and stays, but its path is not equal to it, so the bar remains.
it.each([
  [DASHBOARD, true, false],
  [`${SITE}/program?week=2027-W02`, true, true],
  [`${SITE}/programs/all`, true, false],
  ['/program', true, false],
  [`${SITE}/terms`, false, false],
])('%s', (url, isInside, isBarHidden) => {
  expect(isWhitelistedUrl(url)).toBe(isInside);
  expect(shouldHideBottomBarPath(url)).toBe(isBarHidden);
});
