import { ScreenEntryProvider } from '@app/providers/entryProviders';
import { Brand } from '@bridge/brands';
import { host } from '@simulator/testing/host';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { KorvaneFormEntrypoint } from './KorvaneFormEntrypoint';

const SITE = 'https://www.korvaneform.example';

const listActions = () =>
  host.tracked.map(({ argument }) => (argument?.defaultParams as { eventAction?: string } | undefined)?.eventAction);

beforeEach(() => {
  for (const level of ['info', 'warn', 'debug', 'log'] as const) jest.spyOn(console, level).mockImplementation();
});

it('opens the pop-up whenever the host asks for it, in the views that are mounted', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const first = await renderRoot('KorvaneFormPopUpView', { customer: 'sisterBrand' });
  const { user } = await renderRoot('KorvaneFormPopUpView', { customer: 'sisterBrand' });
  // Closing one view leaves the other its subscription.
  first.unmount();
  const open = () => act(() => host.emit('openKorvaneFormPopUp'));
  expect(screen.queryByText('We’re on it!')).toBeNull();

  open();
  open();
  await user.press(await screen.findByTestId('korvane-form-popup-close-button'));
  await waitFor(() => expect(screen.queryByText('We’re on it!')).toBeNull());
  open();
  await user.press(await screen.findByRole('button', { name: 'Go to website' }));
  expect(openURL).not.toHaveBeenCalled();
  await waitFor(() => expect(openURL).toHaveBeenCalledWith(SITE));
  expect(screen.queryByText('We’re on it!')).toBeNull();
  expect(listActions()).toEqual(['impression', 'impression', 'click']);
});

it.each([
  ['sisterBrand', 'Return to Korvane Meals'],
  ['programme', 'Return to Korvane Program'],
])('sends "%s" to the website, or back where the customer came from', async (customer, label) => {
  host.signIn(customer);
  await host.configure({ brand: Brand.korvane });
  const goBack = jest.fn(() => expect(listActions().at(-1)).toBe('click'));
  render(<KorvaneFormEntrypoint returnToKorvaneMeals={goBack} />, { wrapper: ScreenEntryProvider });
  const user = userEvent.setup();

  await user.press(await screen.findByRole('button', { name: 'Continue' }));
  expect(host.events.at(-1)).toEqual({
    name: 'openKorvaneFormWebview',
    argument: { payload: JSON.stringify({ url: SITE }) },
  });
  await user.press(await screen.findByRole('button', { name: label }));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(listActions()).toEqual(['impression', 'click', 'click']);
});
