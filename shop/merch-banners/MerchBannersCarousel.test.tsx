import { withWidgetEntryProvider } from '@app/providers/withEntryProvider';
import { registerView } from '@app/registration/registerRoot';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { MerchBannersCarousel } from './MerchBannersCarousel';

registerView('Banners', () => withWidgetEntryProvider(MerchBannersCarousel));

interface Tracked {
  defaultParams: { eventName: string; eventLabel: string };
  parameters: { swipe_action?: string };
}

beforeEach(() => {
  for (const level of ['debug', 'log', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation(() => undefined);
  }
});

it('shows each customer what is meant for them', async () => {
  const getTitles = () => screen.getAllByTestId(/^merch-banner-title-/).map(({ props }) => props.children);
  await renderRoot('BannersView', { customer: 'readyToEat' });
  expect(screen.getByTestId('merch-banner-loading-item-0')).toBeOnTheScreen();
  expect(await screen.findByText('New on the menu')).toBeOnTheScreen();
  await waitFor(() => expect(getTitles()).toEqual(['New on the menu', 'Give up to $150, Get $40']));
  screen.unmount();

  const { host } = await renderRoot('BannersView', { customer: 'new', brand: 'korvane' as never });
  act(() => host.push('loyaltyBanner', { bannerType: 'loyaltyRewardAchievement' }));
  const list = await screen.findByTestId('merch-banners-carousel');
  await waitFor(() => expect(list.props.data.map(({ id }: { id: string }) => id)).toEqual(['0', '1', '2', '3']));
});

it('tells a swipe of the customer from a move of its own, and opens the link of a banner', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const { user, host } = await renderRoot('BannersView', { customer: 'readyToEat' });
  const list = await screen.findByTestId('merch-banners-carousel');
  host.tracked.length = 0;
  const show = (index: number) => {
    const tokens = [{ item: list.props.data[index], index }];
    act(() => fireEvent(list, 'viewableItemsChanged', { viewableItems: tokens, changed: tokens }));
  };
  show(0);
  show(1);
  fireEvent(list, 'touchStart');
  show(0);
  await user.press(screen.getByRole('button', { name: 'See the meals' }));

  const events = host.tracked.map(({ argument }) => {
    const { defaultParams, parameters } = argument as unknown as Tracked;
    return [defaultParams.eventName, defaultParams.eventLabel, parameters.swipe_action].filter(Boolean).join(' ');
  });
  expect(events).toEqual([
    'Navigation_HomeBannerDisplay default',
    'Navigation_HomeBannerDisplay referAFriend',
    'Navigation_HomeBannerSwipe default left',
    'Navigation_HomeBannerCTAClick default',
  ]);
  await waitFor(() => expect(openURL).toHaveBeenCalledWith('korvane://store?category=dinners'));
});
