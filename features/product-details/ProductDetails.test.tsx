import type { AnalyticsEvent } from '@libs/observability/analytics/analyticsEvents';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { host } from '@simulator/testing/host';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, screen, waitFor, within } from '@testing-library/react-native';

beforeEach(() => {
  for (const level of ['debug', 'log', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation(() => undefined);
  }
});

const openStack = (customer: string, props?: object) =>
  renderRoot('StoreStack', { customer: `${customer}~${expect.getState().currentTestName}`, props: { ...props } });

const openStore = async (customer: string) => {
  const root = await openStack(customer);
  await screen.findByText('Lemon Garlic Chicken');
  return root;
};

/** Opens the details in a second root, beside the store's. */
const openDetails = (customer: string, productId: string, params?: object) => {
  const deliveryId = useStorefrontStore.getState().selectedWeekId;
  const initialRouteName = 'ProductDetails';
  return openStack(customer, { initialRouteName, [initialRouteName]: { productId, deliveryId, ...params } });
};

/** The offer of a product in the week that the store shows. */
const idOf = (product: string) => `${product}.${useStorefrontStore.getState().selectedWeekId}`;

/** The gateway's cart tells that a product goes with nothing; a line that was just added doesn't yet. */
const getLines = () =>
  Object.fromEntries(
    useMealSelection
      .getState()
      .selection?.selections.map(({ id, quantity, pairedWith }) => [id, [quantity, ...(pairedWith ?? [])]]) ?? [],
  );

const listEvents = (name: string) =>
  host.tracked
    .map(({ argument }) => argument as unknown as AnalyticsEvent)
    .filter((event) => event.defaultParams?.eventName.includes(name));

it('shows a meal, reports that once, and swaps it in the box for a variation', async () => {
  const { user } = await openStore('active');
  await user.press(screen.getByText('Lemon Garlic Chicken'));

  expect(await screen.findByRole('button', { name: 'Ingredients' })).toBeOnTheScreen();
  expect(screen.getByText('590 kcal')).toBeOnTheScreen();
  expect(screen.getByText('1 in your box')).toBeOnTheScreen();
  expect(screen.getByText('Chicken Breasts')).toBeOnTheScreen();
  await user.press(screen.getByText('Swap for Salmon'));
  expect(await screen.findByRole('header', { name: /^Lemon Garlic Salmon/ })).toBeOnTheScreen();
  expect(getLines()).toMatchObject({ [idOf('lemon-garlic-chicken-salmon')]: [1] });
  expect(listEvents('RecipePreview')).toMatchObject([{ parameters: { recipe_id: 'lemon-garlic-chicken' } }]);
});

it('adds exactly what was chosen in the drawer, and reports it', async () => {
  const { user } = await openStore('active');
  const [before, steak, fries] = [getLines(), idOf('seared-sirloin-steak'), idOf('truffle-fries')];
  act(() => useStorefrontStore.getState().setCustomizationId(steak, 7));

  const drawer = within(await screen.findByTestId('customization-drawer'));
  await user.press(await drawer.findByRole('switch', { name: 'Truffle Fries' }));
  await user.press(drawer.getByRole('button', { name: 'Add' }));

  expect(screen.queryByText('Make it your own!')).toBeNull();
  expect(getLines()).toEqual({ ...before, [steak]: [1], [fries]: [1, steak] });
  expect(listEvents('CustomizationDrawer').map(({ defaultParams }) => defaultParams.eventName)).toEqual([
    'SelectMeals_CustomizationDrawerDisplay',
    'SelectMeals_CustomizationDrawerCTAClick',
    'SelectMeals_CustomizationDrawerClose',
  ]);
  expect(listEvents('CTAClick')[0]?.parameters).toMatchObject({
    item_selected: 'Add-on Pairing',
    customized_recipe_id: fries,
  });
  expect(listEvents('FoodItem_Select')[0]?.parameters).toMatchObject({
    event_category: 'foodItem|CORE_ITEM|Storefront',
    recipe_position: 7,
  });
});

it('asks again in the drawer for a product that could not be loaded, and can be closed there', async () => {
  const { user, gateway } = await openStore('active');
  gateway.failOnce('GetShoppableProductDetails');
  act(() => useStorefrontStore.getState().setCustomizationId(idOf('seared-sirloin-steak')));

  const drawer = within(await screen.findByTestId('customization-drawer'));
  const retry = await drawer.findByRole('button', { name: 'Retry' });
  expect(drawer.getByTestId('customization-drawer-close-button')).toBeOnTheScreen();
  await user.press(retry);
  expect(await drawer.findByText('Make it your own!')).toBeOnTheScreen();
  expect(drawer.queryByTestId('customization-drawer-close-button')).toBeNull();
});

it('asks for the age before a wine is added with a meal, whether or not the meal is in the box', async () => {
  const { user } = await openStore('active');
  const [before, steak, wine] = [getLines(), idOf('seared-sirloin-steak'), idOf('pinot-noir')];
  const answer = async (text: string) => user.press(await screen.findByRole('button', { name: text }));
  const add = async (...addOns: string[]) => {
    act(() => useStorefrontStore.getState().setCustomizationId(steak));
    const drawer = within(await screen.findByTestId('customization-drawer'));
    await drawer.findByRole('switch', { name: 'Pinot Noir' });
    for (const name of addOns) await user.press(drawer.getByRole('switch', { name }));
    await user.press(drawer.getByRole('button', { name: 'Add' }));
  };
  await add('Pinot Noir');
  await answer('No I am not 18');
  expect(getLines()).toEqual(before);

  await add();
  await waitFor(() =>
    expect(useMealSelection.getState()).toMatchObject({ wasSelectionChanged: false, isSaving: false }),
  );
  await openDetails('active', steak);
  await user.press(await screen.findByRole('switch', { name: 'Pinot Noir' }));
  expect(getLines()[wine]).toBeUndefined();
  await answer('Yes I am 18+');
  await waitFor(() => expect(getLines()[wine]).toEqual([1, steak]));
});

it('marks a ready meal as a favourite', async () => {
  const { user, gateway } = await openStore('readyToEat');
  await user.press(screen.getByText('Lemon Garlic Chicken'));
  await user.press(await screen.findByRole('button', { name: 'Add to your Favorites list.' }));
  expect(await screen.findByRole('button', { name: 'Remove from your Favorites list.' })).toBeOnTheScreen();
  expect(gateway.requests.filter(({ operation }) => operation === 'FavoriteProduct')).toMatchObject([
    { body: { favorite: { productId: 'lemon-garlic-chicken', isFavorite: true } } },
  ]);
});

it('loads the box of its own week again when another root, which had gone on to the next week, is closed', async () => {
  const { user } = await openStore('active');
  const [first, second] = useStorefrontStore.getState().availableWeeks;
  await user.press(screen.getByText('Lemon Garlic Chicken'));
  await screen.findByRole('button', { name: 'Ingredients' });
  const otherRoot = await openStack('active', { Storefront: { selectedWeek: second?.id } });
  await waitFor(() => expect(useMealSelection.getState().owner.weekId).toBe(second?.id));

  otherRoot.unmount();
  await waitFor(() => expect(useMealSelection.getState().owner.weekId).toBe(first?.id));
});

it('offers no variations for a delivery that is only viewed, though its box is open in another root', async () => {
  await openStore('active');
  await openDetails('active', idOf('lemon-garlic-chicken'), { viewOnly: true });
  expect(await screen.findByRole('button', { name: 'Ingredients' })).toBeOnTheScreen();
  expect(screen.queryByText('Swap for Salmon')).toBeNull();
});

it("leads to the host's instructions for every meal, and for no add-on without steps", async () => {
  const { user, gateway } = await openStore('active');
  const product = 'customer.plans.items.selectedDelivery.edges.node.menu.product.product';
  gateway.fail('GetShoppableProductDetails', { emptyFields: [`${product}.cookingSteps`] });
  await user.press(screen.getByText('Lemon Garlic Chicken'));
  await user.press(await screen.findByRole('button', { name: 'Instructions' }));
  expect(host.events.at(-1)).toEqual({
    name: 'openCookingStepsScreen',
    argument: { payload: JSON.stringify({ recipeId: 'lemon-garlic-chicken' }) },
  });

  screen.unmount();
  await openDetails('active', idOf('garlic-bread'));
  expect(await screen.findByRole('button', { name: /^Nutrition/ })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Instructions' })).toBeNull();
});

it('leads back from a product that can not be loaded', async () => {
  const { user, gateway } = await openStore('active');
  gateway.fail('GetShoppableProductDetails', { status: 500 });
  await user.press(screen.getByText('Lemon Garlic Chicken'));
  await user.press(await screen.findByTestId('error-action'));
  await waitFor(() => expect(screen.queryByTestId('error-title')).toBeNull());
  expect(screen.getByText('Lemon Garlic Chicken')).toBeOnTheScreen();
});

it('loads and saves the box when the host opens a product without the store', async () => {
  const week = '2027-W02';
  const initialRouteName = 'ProductDetails';
  const productId = `garlic-bread.${week}`;
  const { user, gateway } = await openStack('active', {
    initialRouteName,
    [initialRouteName]: { productId, deliveryId: week },
  });
  await user.press(await screen.findByRole('button', { name: 'Add', disabled: false }));
  expect(await screen.findByText('1 in your box')).toBeOnTheScreen();
  await waitFor(() => expect(gateway.requests.filter(({ operation }) => operation === 'UpdateCart')).toHaveLength(1));
  await waitFor(() =>
    expect(useMealSelection.getState()).toMatchObject({ isSaving: false, wasSelectionChanged: false }),
  );
  expect(screen.getByText('1 in your box')).toBeOnTheScreen();
});
