import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, screen, waitFor, within } from '@testing-library/react-native';

beforeEach(() => {
  for (const level of ['debug', 'log', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation(() => undefined);
  }
});

it('opens on the banners, and leads on to a promotion once a week is known', async () => {
  const { user, host } = await renderRoot('HomeStack', { customer: 'active' });
  const banners = within(await screen.findByTestId('banner-carousel')).getAllByText(/Banner$/);
  expect(banners[0]).toHaveTextContent('LoyaltyRewardBanner');
  await waitFor(() => expect(screen.queryByText('Loading screen configuration...')).toBeNull());
  expect(screen.queryByTestId('merchandising-widget')).toBeNull();
  const getBarRequests = () => host.events.filter(({ name }) => name === 'updateNavbarVisibility').length;
  expect(getBarRequests()).toBe(0);

  act(() => useStorefrontStore.setState({ selectedWeekId: '2027-W02' }));
  await user.press(await screen.findByTestId('merchandising-widget'));
  expect(await screen.findByTestId('promotion-page-header')).toBeOnTheScreen();
  expect(getBarRequests()).toBe(1);
});
