/*
 * Renders the whole stack and checks it from the outside. The first test works through the form
 * and counts what the cards show. The other two look at the shared stores, which must be back in
 * their earlier state once the preview is unmounted.
 */
import { setupListeners } from '@bridge/repositories/setupListeners';
import { useAddonSubscriptionModal } from '@shop/add-on-subscription/useAddonSubscriptionModal';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { host } from '@simulator/testing/host';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, screen } from '@testing-library/react-native';

const open = () => renderRoot('ProductCardVariantsStack', { customer: 'readyToEat' });

beforeEach(() => jest.spyOn(console, 'debug').mockImplementation(() => undefined));

it('shows every variant as the form describes it', async () => {
  const { user } = await open();
  // A section's title is also the label of its dropdown, so it finds the control to press. The
  // options are awaited because they appear only after that press.
  const choose = async (section: string, option: string) => {
    await user.press(screen.getByLabelText(section));
    await user.press(await screen.findByRole('menuitem', { name: option }));
  };
  // Four cards match, one for each sample, all at the initial quantity of 0. At 0 the form also
  // leaves out the reason for a disabled decrease.
  expect(screen.getAllByLabelText('0 in your cart., 0')).toHaveLength(4);
  expect(screen.queryByText('Decrease Disabled Reason')).toBeNull();

  await choose('Customization and Pairing', 'Customized and Paired');
  expect(screen.getAllByTestId('paired-nudge')).toHaveLength(4);
  expect(screen.queryAllByTestId(/^customization-nudge/)).toEqual([]);
  await choose('Size', 'Large');
  // The nudges are still there after the change of size, which shows that a change keeps the other
  // parameters.
  expect(screen.getAllByTestId('paired-nudge')).toHaveLength(4);
  await choose('Variant', 'Skipped');
  expect(screen.getAllByHintText('Skipped Product Card')).toHaveLength(4);
  await choose('Variant', 'Loading');
  expect(screen.getAllByLabelText('Loading large card')).toHaveLength(3);
});

it('leaves the stores as it found them', async () => {
  const { unmount } = await open();
  const modal = useAddonSubscriptionModal;
  const { type } = modal.getState();
  modal.getState().show({ productId: 'granola', type });
  // The same call to show gives false while the preview is mounted and true after it is gone, so
  // the preview's influence on this store ends with the unmount.
  expect(modal.getState().isAddonSubscription).toBe(false);

  unmount();
  expect(useMealSelection.getState().selection).toBeUndefined();
  modal.getState().show({ productId: 'granola', type });
  expect(modal.getState().isAddonSubscription).toBe(true);
});

it("shows a customer's box where a store has loaded one", async () => {
  await setupListeners();
  host.signIn('readyToEat');
  const loaded = { id: 'cart', selections: [{ id: '1', quantity: 3 }] } as never;
  // The box has to be in the store before the preview opens, since the test is about a selection
  // that was there first.
  act(() => useMealSelection.getState().overrideSelection(loaded));
  const { unmount } = await open();
  // The card shows 3 although the form starts at 0, so the loaded box takes precedence here.
  expect(screen.getByLabelText('3 in your cart., 3')).toBeOnTheScreen();
  unmount();
  // Compares identity: the very same object must be in the store, not an equal copy.
  expect(useMealSelection.getState().selection).toBe(loaded);
});
