/*
 * Mounts the onboarding beside a plain shop screen on the simulated host and follows it from the
 * first slide to the stored flag that ends it. The tests share the host's content, storage and
 * list of tracked events, so what a case needs has to be set before it renders. Content decides
 * whether there are slides, the customer's subscription decides whether they may show, and the
 * storage key decides whether the device is already done with them.
 */
import { withWidgetEntryProvider } from '@app/providers/withEntryProvider';
import { registerView } from '@app/registration/registerRoot';
import { gatewayControls } from '@simulator/gateway/controls';
import { remoteContent } from '@simulator/host/remoteContent';
import { host } from '@simulator/testing/host';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { AppUpdatesOnboarding } from './AppUpdatesOnboarding';

/**
 * Has to be the same text as the key that the hook behind the onboarding writes, or clearing it
 * here would leave the real flag in place.
 */
const STORAGE_KEY = 'APP_ONBOARDING_STORAGE_KEY';

/** As it stands beside the screens of the shop. */
const ShopWithNews = () => (
  <>
    <Text>Shop</Text>
    <AppUpdatesOnboarding />
  </>
);

registerView('WhatsNew', () => withWidgetEntryProvider(ShopWithNews));

/**
 * Keeps the slides and labels of the remote content and only switches the feature on; this must
 * happen before the render, which reads the content.
 */
const open = async (customer: string) => {
  host.content.new_app_onboarding = { ...(remoteContent.new_app_onboarding as object), isEnabled: true };
  return renderRoot('WhatsNewView', { customer });
};

interface Tracked {
  defaultParams: { eventName: string; eventLabel: string };
  parameters: { card_index: number };
}

/**
 * Reduces each analytics event to name, label and card number, so that one list checks both the
 * order of events and the slide they belong to. Other tracked calls are dropped.
 */
const getTracked = () =>
  host.tracked.flatMap(({ name, argument }) => {
    if (name !== 'analytics.event') return [];
    const { defaultParams, parameters } = argument as unknown as Tracked;
    return [`${defaultParams.eventName} ${defaultParams.eventLabel} ${parameters.card_index}`];
  });

beforeEach(() => {
  for (const level of ['debug', 'log', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation(() => undefined);
  }
  // A missing flag counts as "may still show", while a false left by an earlier test would keep
  // the slides away.
  host.storage.remove(STORAGE_KEY);
});

it('leads through the slides by button and by finger, and never comes back', async () => {
  const { user } = await open('active');
  expect(await screen.findByText(/^Your Tovalo app just got better/)).toBeOnTheScreen();
  expect(screen.queryByTestId('secondary-button')).toBeNull();
  expect(screen.getAllByLabelText('Steps progress')[1]).toHaveAccessibilityValue({ text: 'Step 2 of 4' });
  await user.press(screen.getByRole('button', { name: 'Next' }));
  await user.press(screen.getByRole('button', { name: 'Back' }));
  // Three widths to the right is where the fourth slide rests: the carousel divides by the width,
  // gets index 3, and the event carries card number 4.
  const offset = { x: 3 * Dimensions.get('window').width, y: 0 };
  fireEvent(screen.getByTestId('onboarding-carousel'), 'momentumScrollEnd', { nativeEvent: { contentOffset: offset } });
  await user.press(screen.getByRole('button', { name: 'Explore now' }));
  expect(screen.queryByTestId('onboarding-slide-0')).toBeNull();
  // A navigation event names the slide that is reached, not the one that is left, and the view of
  // that slide follows it. Finishing changes no slide, so no view comes after it.
  await waitFor(() =>
    expect(getTracked()).toEqual([
      'Onboarding_CardView  1',
      'Onboarding_CardNavigation next 2',
      'Onboarding_CardView  2',
      'Onboarding_CardNavigation previous 1',
      'Onboarding_CardView  1',
      'Onboarding_CardNavigation next 4',
      'Onboarding_CardView  4',
      'Onboarding_CardNavigation finish 4',
    ]),
  );

  // The storage is deliberately not cleared between the two renders, since the second must find
  // the flag that finishing wrote.
  screen.unmount();
  await renderRoot('WhatsNewView', { customer: 'active' });
  // Lets pending work run first; without it the slides could be absent merely because nothing has
  // been answered yet.
  await act(async () => undefined);
  expect(screen.queryByTestId('onboarding-slide-0')).toBeNull();
});

it('is over for who waits for the first box, and for a customer whose subscription cannot be read', async () => {
  for (const [customer, status] of [['new'], ['active', 500]] as const) {
    // The hook that clears storage runs once per test, not per round, so the false from the first
    // customer would otherwise decide the second round.
    host.storage.remove(STORAGE_KEY);
    if (status) gatewayControls.failOnce('/api/subscriptions/', status);
    await open(customer);
    // Waiting for the stored false shows that the device was retired; absent slides alone would
    // also fit a subscription that is still loading.
    await waitFor(() => expect(host.storage.getBoolean(STORAGE_KEY)).toBe(false));
    expect(screen.queryByTestId('onboarding-slide-0')).toBeNull();
    screen.unmount();
  }
});

it('leaves the shop alone when the content only says that it is switched off', async () => {
  // This object has no steps and no labels, although the content hook maps over the steps; the
  // shop must come up all the same.
  host.content.new_app_onboarding = { isEnabled: false };
  await renderRoot('WhatsNewView', { customer: 'active' });
  expect(await screen.findByText('Shop')).toBeOnTheScreen();
});
