import {
  FavoriteProductDocument,
  GetAddonSubscriptionDetailsDocument,
  GetCartDocument,
  GetCartForSelectedWeekDocument,
  GetHomeDeliveriesDocument,
  GetOrderConfirmationDocument,
  GetProductDetailsDocument,
  GetShoppableProductDetailsDocument,
  GetStoreCategoriesDataDocument,
  GetStoreInitialDataDocument,
  GetStoreProductsDocument,
  GetUpdatedDeliveriesDocument,
  UpdateCartDocument,
} from '@graphql';
import type { DocumentNode } from 'graphql';
import { getCastMember } from '../cast';
import { gatewayControls } from './controls';
import { ask, send } from './testClient';

const WEEK = '2027-W02';

const getDelivery = async (customer?: string, variables: object = {}) => {
  const { data } = await ask(GetCartForSelectedWeekDocument, { selectedWeek: WEEK, ...variables }, customer);
  return data.customer.plans[0].items[0].deliveries.edges[0].node;
};

interface Chosen {
  id: string;
  quantity: number;
  [field: string]: unknown;
}

const getChosen = async (customer?: string) => {
  const { cart } = await getDelivery(customer);
  return cart.selections.map(({ id, quantity }: Chosen) => `${quantity} ${id.split('.')[0]}`);
};

const save = async (products: Record<string, number | object>, customer = 'active', changes: object = {}) => {
  const selectionInput = Object.entries(products).map(([name, what]) => ({
    productId: `${name}.${WEEK}`,
    ...(typeof what === 'number' ? { quantity: what } : what),
  }));
  const variables = { deliveryId: WEEK, isSeamlessDowngradeEnabled: false, selectionInput, ...changes };
  const { planId } = getCastMember(customer);
  return ask(UpdateCartDocument, { planId, ...variables }, customer);
};

const preselected = [
  '1 lemon-garlic-chicken',
  '1 beef-tacos-al-pastor',
  '1 creamy-mushroom-rigatoni',
  '1 maple-granola',
];

beforeEach(() => {
  gatewayControls.reset();
});

describe('operations', () => {
  const type = 'MEALKIT';
  const operations: [DocumentNode, object][] = [
    [GetStoreInitialDataDocument, { selectedWeek: WEEK, startWeek: '2027-W01', categoryId: 'market' }],
    [GetStoreCategoriesDataDocument, { weekId: WEEK, categoriesFilter: [{ type: 'diet', option: 'vegetarian' }] }],
    [GetStoreProductsDocument, { selectedWeek: WEEK, filter: { category: { categoryId: 'dinners' }, filter: [] } }],
    [GetUpdatedDeliveriesDocument, { startWeek: WEEK, size: 1 }],
    [GetHomeDeliveriesDocument, { type: 'RTE', startWeek: '2026-W49', weekSize: 14 }],
    [GetCartDocument, { selectedWeek: WEEK, upsellAddOnsCategory: 'desserts-snacks', includeUpsellAddOns: true }],
    [GetCartForSelectedWeekDocument, { selectedWeek: WEEK }],
    [GetOrderConfirmationDocument, { selectedWeek: WEEK }],
    [GetProductDetailsDocument, { productId: 'lemon-garlic-chicken' }],
    [
      GetShoppableProductDetailsDocument,
      { shoppableProductId: `lemon-garlic-chicken.${WEEK}`, type, selectedWeek: WEEK },
    ],
    [GetAddonSubscriptionDetailsDocument, { shoppableProductId: `maple-granola.${WEEK}`, type, selectedWeek: WEEK }],
  ];

  it.each(['active', 'cancelled', 'new', 'programme', 'sisterBrand'])('are all answered for "%s"', async (customer) => {
    for (const [document, variables] of operations) {
      const { status, errors, data } = await ask(document, variables, customer);
      expect({ status, errors }).toEqual({ status: 200, errors: undefined });
      expect(data.customer ?? data.product).toBeTruthy();
    }
  });

  it.each([
    ['an unknown field', '{ customer { id age } }', {}, 'Cannot query field "age"'],
    ['an unknown argument', '{ customer { plans(kind: RTE) { id } } }', {}, 'Unknown argument "kind"'],
    ['a text that is no document', 'query {', {}, 'Syntax Error'],
    ['a missing variable', GetCartForSelectedWeekDocument, {}, '$selectedWeek'],
    ['a week that does not exist', GetCartForSelectedWeekDocument, { selectedWeek: '2027-W53' }, 'Not a week'],
    [
      'an unknown input field',
      FavoriteProductDocument,
      { favorite: { productId: 'a', isFavorite: true, x: 1 } },
      '"x"',
    ],
  ])('refuse %s', async (_, document, variables, message) => {
    const { status, errors } = await ask(document, variables);
    expect(status).toBe(400);
    expect(errors[0].message).toContain(message);
  });
});

describe('a saved cart', () => {
  it('replaces the whole selection and is there on the next read, for this customer alone', async () => {
    expect(await getChosen()).toEqual(preselected);

    const { data } = await save({ 'seared-sirloin-steak': 0, 'lemon-garlic-chicken': 2, 'beef-tacos-al-pastor': 2 });
    expect(data.updateCart).toEqual({ errors: [], seamlessDowngraded: false });
    const { cart } = await getDelivery();
    expect(cart).toMatchObject({ mealChoiceDone: true, config: { mealsSize: 4, handle: 'US-CBT-4-2-0' } });
    expect(await getChosen()).toEqual(['2 lemon-garlic-chicken', '2 beef-tacos-al-pastor']);
    expect(await getChosen('active~another')).toEqual(preselected);
  });

  it.each<[string, Record<string, number | object>]>([
    ['BelowMinimum', { 'lemon-garlic-chicken': 1 }],
    ['BoxMaxReached', { 'lemon-garlic-chicken': 7 }],
    ['SoldOut', { 'lemon-garlic-chicken': 3, 'lemon-tart': 1 }],
    ['MaxAddonQuantityReached', { 'lemon-garlic-chicken': 3, 'garlic-bread': 7 }],
    ['CartError', { 'lemon-garlic-chicken': 3, 'no-such-product': 1 }],
    ['CartError', { 'lemon-garlic-chicken': 3, 'garlic-bread': { quantity: 1, pairedWith: ['unchosen'] } }],
  ])('is refused with %s and stays as it was', async (type, products) => {
    const { status, data } = await save(products);
    expect(status).toBe(200);
    expect(data.updateCart.errors).toEqual([expect.objectContaining({ type })]);
    expect(await getChosen()).toEqual(preselected);
  });

  it('stays as it was when the week or the plan is unknown', async () => {
    const products = { 'lemon-garlic-chicken': 3 };
    for (const unknown of [{ deliveryId: '2031-W01' }, { planId: 'unknown' }]) {
      expect((await save(products, 'active', unknown)).errors).toHaveLength(1);
    }
    expect((await save(products, 'active', { deliveryId: '2027-W04' })).data.updateCart.errors[0].type).toBe(
      'PausedDelivery',
    );
    expect(await getChosen()).toEqual(preselected);
  });

  it('may be smaller than the plan only with consent', async () => {
    const products = { 'lemon-garlic-chicken': 2 };
    expect((await save(products)).data.updateCart.errors).toMatchObject([{ type: 'BelowMinimum' }]);
    const isSeamlessDowngradeEnabled = true;
    const { data } = await save(products, 'active', { isSeamlessDowngradeEnabled });
    expect(data.updateCart).toEqual({ errors: [], seamlessDowngraded: true });
    // The plan's own size tells how many meals are missing.
    expect((await getDelivery('active', { isSeamlessDowngradeEnabled })).cart.config).toMatchObject({
      mealsSize: 3,
      handle: 'US-CBT-2-2-0',
      variations: { minMealsSize: 2 },
    });
  });

  it('keeps a subscription in every week, also while one week is skipped', async () => {
    const meals = { 'lemon-garlic-chicken': 3 };
    await save({ ...meals, 'maple-granola': { quantity: 0, subscribedQuantity: 2 } });
    const { cart } = await getDelivery();
    expect(cart.selections[1]).toMatchObject({ quantity: 0, subscription: { quantity: 2, status: 'SKIPPED' } });
    const other = await getDelivery('active', { selectedWeek: '2027-W05' });
    expect(other.cart.selections[3]).toMatchObject({
      quantity: 2,
      subscription: { quantity: 2, status: 'SUBSCRIBED' },
    });
  });
});

it('prices and judges an unsaved selection, and gives its lines back complete', async () => {
  const id = `chocolate-chip-cookie-dough.${WEEK}`;
  const { cart } = await getDelivery('active', { selection: [{ id, quantity: 2, legacyCourseIndex: id }] });

  expect(cart.selections).toEqual([
    expect.objectContaining({ id, quantity: 2, legacyCourseIndex: '514', legacyProductSku: expect.any(String) }),
  ]);
  expect(cart.prices.find(({ productId }: { productId: string }) => productId === id)).toMatchObject({
    totalAmount: '1398',
    pricePerQuantity: [{ quantity: 1 }, { quantity: 2 }, { quantity: 4 }],
  });
  const { productOverrides } = cart.actionOverrides;
  const actions = productOverrides.find(({ productId }: { productId: string }) => productId === id).actionsOverrides;
  expect(actions[0]).toMatchObject({ type: 'IncreaseQuantity', allowed: true, step: 2 });
  expect(await getChosen()).toEqual(preselected);
});

it('follows the host when it unskips a week', async () => {
  const body = JSON.stringify({ customer: 'active', state: 'UPCOMING' });
  const readState = async () => {
    const { data } = await ask(GetUpdatedDeliveriesDocument, { startWeek: '2027-W04', size: 1 });
    return data.customer.plans[0].items[0].deliveries.edges[0].node.state.type;
  };
  expect(await readState()).toBe('DeliveryStatePaused');
  await send('/simulator/deliveries/2027-W04', undefined, { method: 'PUT', body });
  expect(await readState()).toBe('DeliveryStateUpcoming');
});
