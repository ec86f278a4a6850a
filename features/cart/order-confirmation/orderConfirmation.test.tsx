import { Brand } from '@bridge/brands';
import { gatewayControls } from '@simulator/gateway/controls';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ConfirmedDelivery, getOrderConfirmationData } from './getOrderConfirmationData';

const WEEK = '2027-W02';

const openConfirmation = (customer: string, weekId = WEEK) =>
  renderRoot('StoreStack', {
    customer: `readyToEat~${customer}`,
    brand: Brand.korvane,
    props: { initialRouteName: 'OrderConfirmation', OrderConfirmation: { weekId } },
  });

beforeEach(() => {
  for (const level of ['debug', 'log', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
});

it('confirms what was saved, and hands the customer back to the host', async () => {
  const { user, host } = await openConfirmation('ok');
  expect(await screen.findByText('Arriving on Wed, Jan 13')).toBeOnTheScreen();
  expect(screen.getByText('Meals (8)')).toBeOnTheScreen();
  expect(screen.getByText('Add-ons (1)')).toBeOnTheScreen();

  await user.press(screen.getByRole('button', { name: 'Ok' }));
  await waitFor(() =>
    expect(host.events).toContainEqual({
      name: 'openPostMealSelectionFlow',
      argument: { payload: JSON.stringify({ type: 'ReadyToEatDone', week: WEEK }) },
    }),
  );
});

it('opens the add-ons for a customer who presses "Change" right after "Ok"', async () => {
  // The home, whose deliveries the confirmation waits for.
  await renderRoot('HomeStack', { customer: 'readyToEat~change', brand: Brand.korvane });
  const { user, host, findByTestId, getByRole } = await openConfirmation('change');
  const change = await findByTestId('order-confirmation-list-addons-change-button');
  const release = gatewayControls.hold('GetHomeDeliveries');
  await user.press(getByRole('button', { name: 'Ok' }));
  await user.press(change);
  await act(async () => release());
  expect(await screen.findByText('Maple Granola', undefined, { timeout: 5000 })).toBeOnTheScreen();
  expect(host.events.map(({ name }) => name)).not.toContain('openPostMealSelectionFlow');
});

it('shows the new order to a customer who comes back from changing it, once that is saved', async () => {
  const { user } = await openConfirmation('changed');
  await user.press(await screen.findByTestId('order-confirmation-list-addons-change-button'));
  const release = gatewayControls.once('UpdateCart', { late: 5000 });
  const [add] = await screen.findAllByRole('button', { name: /^Add to your cart/ }, { timeout: 5000 });
  await user.press(add as never);
  // The back button is the platform's own.
  await act(async () => fireEvent(add as never, 'dismissed', { nativeEvent: { dismissCount: 1 } }));
  expect(screen.queryByText('Add-ons (1)')).toBeNull();
  await act(async () => release());
  expect(await screen.findByText('Add-ons (2)')).toBeOnTheScreen();
});

it('offers a retry after an answer without a delivery', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  gatewayControls.once('GetOrderConfirmation', { graphqlError: 'Out of order' });
  const { user } = await openConfirmation('retry');
  await user.press(await screen.findByRole('link', { name: 'Retry' }));
  expect(await screen.findByText('Order saved!')).toBeOnTheScreen();
});

it('lists the add-ons that were chosen together with a product', () => {
  const bread = { title: 'Bread', product: { id: 'bread' } };
  const createNode = (id: string, isAddon: boolean | null) => ({
    node: { id, isAddon, product: { id: `inner-${id}`, name: id, image: '' }, pairings: { pair: [bread] } },
  });
  const delivery = {
    dates: { deliveryDate: '2027-01-13', cutOffDate: '2027-01-08' },
    cart: {
      selections: [
        { id: 'ramen', quantity: 2 },
        { id: 'bread', quantity: 1, pairedWith: ['ramen'] },
      ],
    },
    menu: {
      selectedProducts: { edges: [createNode('ramen', false), createNode('tacos', false), createNode('odd', null)] },
    },
  } as unknown as ConfirmedDelivery;
  const { mealsList, addOnsList } = getOrderConfirmationData(delivery);
  expect(mealsList.map(({ title, quantity, pairings }) => [title, quantity, ...pairings])).toEqual([
    ['ramen', 2, 'Bread'],
    ['tacos', 0],
  ]);
  expect(addOnsList).toEqual([]);
});
