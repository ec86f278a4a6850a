/*
 * Runs the onboarding stacks from their root against a simulated host. Each test renders a stack,
 * acts as a customer would, and then checks the screen and what reached the host. The simulated
 * host also supplies answers, flags and configuration, so a test sets these up before the step
 * that needs them.
 */
import { Brand } from '@bridge/brands';
import { Locale, SystemCountry } from '@bridge/countries';
import { OnboardingModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { removeHostModule } from '@simulator/host/modules';
import { host } from '@simulator/testing/host';
import { renderRoot } from '@simulator/testing/renderRoot';
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { COUNTRY_SELECTION_TEST_IDS } from './country-selection/constants';
import type { CountryListItem } from './routes';

const { GB, BE, CA } = SystemCountry;
/**
 * Out of order on purpose: GB stands before BE, and Dutch before French, so the first test fails
 * if the screen doesn't sort.
 */
const countryList: CountryListItem[] = [
  { country: GB, locale: Locale.enGB },
  { country: BE, locale: Locale.nlBE },
  { country: BE, locale: Locale.frBE },
  { country: CA, locale: Locale.frCA },
  { country: CA, locale: Locale.enCA },
];

const CountrySelection = { countryList };
const canada = { country: CA, locale: Locale.enCA };

const getRow = ({ locale, country }: CountryListItem) =>
  screen.getByTestId(COUNTRY_SELECTION_TEST_IDS.container(locale, country));
/**
 * Returns the items, not the rows, so a test can compare the marked markets with plain objects and
 * also notices a second mark.
 */
const getMarked = () =>
  countryList.filter((item) => within(getRow(item)).queryByTestId(COUNTRY_SELECTION_TEST_IDS.checkmarkIcon));

beforeEach(() => {
  for (const level of ['debug', 'log'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
});

it('lists the markets in order, and shows the choice before and after the host has applied it', async () => {
  const { user, host } = await renderRoot('OnboardingStack', { props: { CountrySelection }, ...canada });
  // The labels prove the order: regions BE, CA, GB, and within CA en before fr. The last button
  // has no label of its own, as is the case for the header's "Close", which is named by its text.
  const labels = (await screen.findAllByRole('button')).map(({ props }) => props.accessibilityLabel);
  expect(labels).toEqual([
    'Belgium (French)',
    'Belgium (Dutch)',
    'Canada (English)',
    'Canada (French)',
    'United Kingdom',
    undefined,
  ]);
  expect(getMarked()).toEqual([canada]);

  // The host takes its time: the choice shows at once, and can't be made twice.
  let answer = () => {};
  // Keeps the promise open until answer() runs, which leaves time to look at the screen while the
  // update is pending.
  host.answer('updateCountry', () => new Promise<void>((resolve) => (answer = resolve)));
  const french = { country: CA, locale: Locale.frCA };
  await user.press(getRow(french));
  expect(getMarked()).toEqual([french]);
  expect(getRow(french)).toBeDisabled();
  expect(host.events.at(-1)).toEqual({ name: 'updateCountry', argument: { payload: JSON.stringify(french) } });
  // The parameters hold the locale from before the press, en-CA, although the mark has already
  // moved to fr-CA.
  expect(host.tracked).toContainEqual(
    expect.objectContaining({
      argument: expect.objectContaining({
        parameters: { brand: 'tovalo', previousCountry: 'en-CA', newCountry: 'fr-CA' },
      }),
    }),
  );

  // The host's answer alone doesn't settle the choice: the mark returns to en-CA, and stays on
  // fr-CA only once the host's configuration says so.
  answer();
  await waitFor(() => expect(getMarked()).toEqual([canada]));
  await host.configure(french);
  await waitFor(() => expect(getMarked()).toEqual([french]));
  expect(screen.getByText('Canada (français)')).toBeOnTheScreen();
});

it('leads from the welcome pages to the markets and back, and to sign-up and log-in', async () => {
  const { user, host } = await renderRoot('OnboardingStack', {
    props: { initialRouteName: 'WelcomeCarousel', CountrySelection },
    ...canada,
  });
  // The button's label starts with the region of the current locale, so en-CA is found by CA, and
  // by GB after the choice.
  await user.press(await screen.findByRole('button', { name: /CA/ }));
  await user.press(await screen.findByText('United Kingdom'));
  expect(await screen.findByRole('button', { name: /GB/ })).toBeOnTheScreen();
  expect(screen.queryByTestId('country-selection')).toBeNull();

  // A rejected sign-up must not keep the log-in press from reaching the host, so both events are
  // expected in order.
  host.answer('triggerNavigateToSignUp', () => Promise.reject(new Error('The flow is open already')));
  await user.press(screen.getByRole('button', { name: 'Sign up' }));
  await user.press(screen.getByRole('button', { name: 'Log in' }));
  expect(host.events.slice(-2)).toEqual([{ name: 'triggerNavigateToSignUp' }, { name: 'triggerNavigateToLogIn' }]);
});

it.each([
  [Brand.tovalo, SystemCountry.US, 'every day!'],
  [Brand.korvane, SystemCountry.XA, undefined],
])('welcomes guests of %s in either version', async (brand, country, subtitle) => {
  for (const isV2 of [false, true]) {
    // Has to be set before rendering, since the flag decides which version appears.
    host.flags[OnboardingModuleFeatureFlagKeys.WELCOME_CAROUSEL_V2_FEATURE_FLAG] = isV2;
    const { unmount } = await renderRoot('OnboardingStack', {
      props: { initialRouteName: 'WelcomeCarousel' },
      brand,
      country,
    });
    expect(await screen.findByTestId(isV2 ? 'welcome-carousel-v2' : 'welcome-carousel-v1')).toBeOnTheScreen();
    expect(screen.queryByTestId('country-selector')).toBeNull();
    // expect.anything() matches whatever isn't null or undefined, so one line covers brands with
    // and without a subtitle.
    expect(screen.queryByText(/every day!/)).toEqual(subtitle ? expect.anything() : null);
    expect(screen.queryByText(/onboarding2/)).toBeNull();
    unmount();
  }
});

it('shows the welcome pages also where the host has no module for user insights', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // Without the module the tracking call fails; the error may be logged but must not keep the page
  // from showing.
  removeHostModule('SharedModulesUserInsightsTracker');
  await renderRoot('OnboardingStack', { props: { initialRouteName: 'WelcomeCarousel' } });
  expect(await screen.findByRole('button', { name: 'Sign up' })).toBeOnTheScreen();
  expect(log).toHaveBeenCalledWith('Error in User Insights: tracking event', expect.any(Error));
});

it('shows the snap pages while their pictures load, and closes them as the back key does', async () => {
  const { user } = await renderRoot('SnapOnboardingStack');
  expect(await screen.findByText('Say hello to Snap')).toBeOnTheScreen();
  // Counted rather than fixed, because the number of slides mounted at first is up to the
  // carousel.
  const waiting = screen.getAllByTestId('image-skeleton').length;
  // The picture is hidden from accessibility, and a query skips such elements unless told
  // otherwise.
  fireEvent(screen.getByTestId('carousel-0', { includeHiddenElements: true }), 'loadEnd');
  expect(screen.queryAllByTestId('image-skeleton')).toHaveLength(waiting - 1);

  // With no screen to go back to, closing ends in exitApp, which is replaced here to be counted.
  const leave = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => undefined);
  const sent = host.events.length;
  // Each mounted slide brings its own close button; the first will do.
  const [close] = screen.getAllByRole('button', { name: 'Close' });
  await user.press(close as never);
  expect(leave).toHaveBeenCalledTimes(1);
  expect(host.events).toHaveLength(sent);
});
