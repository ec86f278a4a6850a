/*
 * Tests the home as a whole root against a simulated host and gateway. Most cases render
 * "HomeStack", some with "StoreStack" beside it, then press things or emit host events and check
 * the screen or the requests that the gateway has received. Failures and changed content are set
 * up before the render, so that the first load meets them. The table at the end needs no render:
 * it asks the linking config directly which route a path leads to.
 */
import { deepLinkQueue } from '@app/links/deepLinkQueue';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { gatewayControls } from '@simulator/gateway/controls';
import { send } from '@simulator/gateway/testClient';
import { remoteContent } from '@simulator/host/remoteContent';
import { host } from '@simulator/testing/host';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, screen, waitFor, within } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { linkingConfig } from './homeLinks';

const customer = 'active~home';

beforeEach(() => {
  // `error` isn't silenced here, so unexpected errors still show; the one test that provokes an
  // error mocks it itself.
  for (const level of ['debug', 'log', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation(() => undefined);
  }
});

it('opens on the banners and the card for the next week that can change', async () => {
  await renderRoot('HomeStack', { customer });
  // The text of every banner ends in "Banner", which is what the pattern relies on. The first one
  // has to match the first entry of the carousel's config.
  const banners = within(await screen.findByTestId('banner-carousel')).getAllByText(/Banner$/);
  expect(banners[0]).toHaveTextContent('LoyaltyRewardBanner');
  expect(await screen.findByTestId('merchandising-widget')).toBeOnTheScreen();
  // Opening the home must not ask the host to change its navigation bar.
  expect(host.events.map(({ name }) => name)).not.toContain('updateNavbarVisibility');
});

it('leads to another week once the next one is skipped', async () => {
  const skipped = '2027-W02';
  const { user } = await renderRoot('HomeStack', { customer });
  const card = await screen.findByTestId('merchandising-widget');
  const body = JSON.stringify({ customer, state: 'PAUSED' });
  // The delivery is paused in the simulator before the event tells the app of it. The other way
  // round, the app could load the deliveries again and still find the old state.
  await send(`/simulator/deliveries/${skipped}`, undefined, { method: 'PUT', body });
  await act(async () => host.emit('deliveriesUpdated', { action: 'skipped', week: skipped }));
  await user.press(card);
  // Searched anew at each try, because the request goes out only after the press. `find` takes the
  // first menu request, so the very first one must already ask for week 3, not for the skipped
  // week 2.
  const findMenu = () => gatewayControls.requests.find(({ operation }) => operation === 'GetStoreProducts');
  await waitFor(() => expect(findMenu()?.body).toMatchObject({ selectedWeek: '2027-W03' }));
});

it('shows its banners alone when one of the widgets fails', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // React tells of the card.
  const displayType = 'merchandising-widget';
  // The first widget comes without its `content`, the second is complete. Neither card may show in
  // the end, while the banners stay.
  const widgets = [{ displayType }, { displayType, content: { title: 'Breakfast, sorted' } }];
  gatewayControls.once('/api/screens/home', { body: JSON.stringify({ widgets }) });
  await renderRoot('HomeStack', { customer });
  // The wait gives the next check its meaning: before the error, the card would be missing just
  // because it hasn't loaded.
  await waitFor(() => expect(console.error).toHaveBeenCalled());
  expect(screen.queryByTestId('merchandising-widget')).toBeNull();
  expect(screen.getByTestId('banner-carousel')).toBeOnTheScreen();
  expect(screen.queryByTestId('error-boundary')).toBeNull();
});

it('stands beside the store: a promotion opens for its week, and what acts by itself does so once', async () => {
  // Takes over the usual onboarding content and only switches it on.
  host.content.new_app_onboarding = { ...(remoteContent.new_app_onboarding as object), isEnabled: true };
  const store = await renderRoot('StoreStack', { customer });
  await store.findByText('Lemon Garlic Chicken', undefined, { timeout: 10_000 });
  const home = await renderRoot('HomeStack', { customer });

  await home.findByTestId('onboarding-slide-0');
  // Both roots are mounted at this point, but the onboarding may appear in just one of them.
  expect(store.queryByTestId('onboarding-slide-0')).toBeNull();
  await home.user.press(home.getByRole('button', { name: 'Skip' }));

  await home.user.press(await home.findByTestId('merchandising-widget'));
  expect(await home.findByTestId('promotion-page-header')).toBeOnTheScreen();
  await home.findByText('Blueberry Pancakes');
  await home.user.press(home.getAllByRole('button', { name: 'Add' })[0] as never);
  const countSaves = () => home.gateway.requests.filter(({ operation }) => operation === 'UpdateCart').length;
  await waitFor(() => expect(countSaves()).toBe(1));
  await waitFor(() => expect(useMealSelection.getState().wasSelectionChanged).toBe(false));
  // Counted again once the selection is no longer marked as changed, so that a second save, by the
  // other root for example, would be noticed.
  expect(countSaves()).toBe(1);
});

it('follows a link to the store in the one root that the customer looks at', async () => {
  const store = await renderRoot('StoreStack', { customer });
  const home = await renderRoot('HomeStack', { customer });
  // The home stays mounted beneath the store. Queries skip hidden elements by default, so a
  // missing header means that something covers it.
  const isInStore = ({ queryByTestId }: typeof home) => queryByTestId('home-header') === null;
  const receive = (url: string) => act(async () => host.emit('executeDeeplink', { url }));
  // A root that is still loading can't be followed in.
  await store.findByText('Lemon Garlic Chicken');
  await home.findByTestId('home-header');

  // A touch in the store, and the home lies behind it.
  const touch = (root: typeof home) => act(() => root.UNSAFE_getByType(SafeAreaProvider).props.onTouchStart());
  // The same link is sent twice and only the last touch differs: after one in the store the home
  // stays where it is, after one in the home it goes to the store.
  touch(store);
  await receive('store?category=specials');
  expect(isInStore(home)).toBe(false);
  touch(home);
  await receive('store?category=specials');
  expect(isInStore(home)).toBe(true);

  // Each round enters the store first, so that the check afterwards proves that the link led back
  // out of it.
  for (const link of ['/', 'store/cart']) {
    await receive('store');
    expect(isInStore(home)).toBe(true);
    await receive(link);
    expect(isInStore(home)).toBe(false);
  }
  // Hidden headers count here too: had a link put a second home on top of the first, there would
  // be two.
  expect(home.getAllByTestId('home-header', { includeHiddenElements: true })).toHaveLength(1);
});

it('lies under a store that a link has opened it with', async () => {
  // The queue is made ready and the link set before the render, so the root finds the link when it
  // starts.
  deepLinkQueue.setReady();
  host.link = 'store';
  const home = await renderRoot('HomeStack', { customer });
  expect(home.queryByTestId('home-header')).toBeNull();
  // The store is in front, yet the home must be in the stack beneath it, so that there is
  // something to go back to.
  expect(await home.findByTestId('home-header', { includeHiddenElements: true })).toBeTruthy();
});

it('says that its widgets could not be loaded, gives no room to one without a week, and asks again on return', async () => {
  gatewayControls.failOnce('/api/screens/home', 404);
  // Two failures with different lifetimes: the request for the home fails once, while the one for
  // subscriptions keeps failing until `recover` is called. The first return therefore clears the
  // error message but still shows no card, and only the second one brings it.
  const recover = gatewayControls.fail('/api/subscriptions/', { status: 503 });
  await renderRoot('HomeStack', { customer });
  const comeBack = () => act(async () => host.emit('tabStateChanged', { tabName: 'home' }));
  expect(await screen.findByText(/^Error loading screen: /)).toBeOnTheScreen();
  await comeBack();
  await waitFor(() => expect(screen.queryByText(/^Error loading screen: /)).toBeNull());
  expect(screen.queryByTestId('merchandising-widget')).toBeNull();
  recover();
  await comeBack();
  expect(await screen.findByTestId('merchandising-widget')).toBeOnTheScreen();
});

const reactivation = 'account-settings/subscription-settings/reactivate';

// The empty path, "/" and "store/cart" all lead to the home without parameters. A store link
// without a category gets "dinners". In a reactivation link the code is decoded, so "BACK+50%25"
// becomes "BACK 50%"; an empty code is replaced by a generated one that begins with
// "NO_VOUCHER_CODE_", and a missing discount id becomes an empty string.
it.each([
  ['', { name: 'Homefront' }],
  ['/', { name: 'Homefront' }],
  ['store/cart', { name: 'Homefront' }],
  [
    'store?week=2027-W02',
    { name: 'Storefront', params: { categoryId: 'dinners', selectedWeek: '2027-W02', isDeepLink: true } },
  ],
  [
    `${reactivation}?c=BACK+50%25&discount_communication_id=7`,
    {
      name: 'Homefront',
      params: {
        linkId: expect.any(String),
        deeplinkVoucherCode: 'BACK 50%',
        discountCommunicationId: '7',
        shouldTriggerReactivationWebView: true,
      },
    },
  ],
  [
    `${reactivation}?c=`,
    {
      name: 'Homefront',
      params: {
        linkId: expect.any(String),
        deeplinkVoucherCode: expect.stringMatching(/^NO_VOUCHER_CODE_[\da-f]{8}-/),
        discountCommunicationId: '',
        shouldTriggerReactivationWebView: true,
      },
    },
  ],
])('follows "%s"', (path, route) => {
  // Even a store link gives a single route here; that the home lies beneath the store is checked
  // above, with a rendered root.
  expect(linkingConfig.getStateFromPath?.(path)).toEqual({ routes: [route] });
});
