import { useQuery } from '@apollo/client/react';
import { setupListeners } from '@bridge/repositories/setupListeners';
import {
  GetCartDocument,
  GetCartForSelectedWeekDocument,
  GetHomeDeliveriesDocument,
  GetShoppableProductDetailsDocument,
  GetStoreInitialDataDocument,
  GetStoreProductsDocument,
  GetUpdatedDeliveriesDocument,
} from '@graphql';
import { useGetHomeDeliveriesQuery } from '@shop/deliveries/useGetHomeDeliveriesQuery';
import { useIsFavorite } from '@shop/product-card/useFavoriteProduct';
import { gatewayControls } from '@simulator/gateway/controls';
import { host } from '@simulator/testing/host';
import { renderHook, waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { ApolloProviderWrapper } from './ApolloProviderWrapper';
import { graphQLClient } from './client';

const evaluated = () =>
  Object.keys(require.cache).filter((file) => /graphql\/(fixtures\/|createFixedClient|fixedAnswers\.ts)/.test(file));

const launch = (value?: Record<string, unknown>) => {
  NativeModules.LaunchArguments = value && { value };
};

const week = '2027-W01';
const store = { selectedWeek: week, startWeek: week, categoryId: 'dinners' };
const cart = { selectedWeek: week, upsellAddOnsCategory: 'market', includeUpsellAddOns: true };

/** Every reader of a screen at once, in one cache. */
const useAnswers = () => ({
  store: useQuery(GetStoreInitialDataDocument, { variables: store }),
  cart: useQuery(GetCartDocument, { variables: cart }),
  weekCart: useQuery(GetCartForSelectedWeekDocument, { variables: { selectedWeek: week } }),
  products: useQuery(GetStoreProductsDocument, { variables: { selectedWeek: week } }),
  otherProducts: useQuery(GetStoreProductsDocument, { variables: { selectedWeek: '2027-W02' } }),
  details: useQuery(GetShoppableProductDetailsDocument, {
    variables: { shoppableProductId: 'classic-menu-1', type: 'MEALKIT', selectedWeek: week },
  }),
  home: useQuery(GetHomeDeliveriesDocument, { variables: { type: 'RTE', startWeek: week, weekSize: 5 } }),
  updated: useQuery(GetUpdatedDeliveriesDocument, { variables: { startWeek: week } }),
  heart: { isFilled: useIsFavorite({ id: 'recipe-test-id-1' }), loading: false },
});

const renderAnswers = async () => {
  const { result, unmount } = renderHook(useAnswers, { wrapper: ApolloProviderWrapper });
  await waitFor(() => expect(Object.values(result.current).some(({ loading }) => loading)).toBe(false));
  return { answers: result.current, unmount };
};

beforeAll(() => {
  jest.spyOn(console, 'debug').mockImplementation();
  return setupListeners();
});

beforeEach(async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  await graphQLClient.clearStore();
  gatewayControls.reset();
  host.signIn('active~fixed');
});

afterEach(() => {
  launch();
  jest.restoreAllMocks();
});

// Stands first: what a later test evaluates stays evaluated.
it.each([undefined, {}, { isE2ETesting: '', testName: 'success_product_listing' }])(
  'asks the gateway and evaluates nothing of the fixed answers in a normal run (%j)',
  async (launchArguments) => {
    launch(launchArguments);
    const { result } = renderHook(() => useGetHomeDeliveriesQuery(), { wrapper: ApolloProviderWrapper });

    await waitFor(() => expect(result.current.data?.customer?.plans).toBeDefined());

    expect(result.current.client).toBe(graphQLClient);
    expect(evaluated()).toEqual([]);
  },
);

it('answers every reader from the fixtures, without the gateway', async () => {
  launch({ isE2ETesting: 'false' });
  const { answers } = await renderAnswers();

  const storeItem = answers.store.data?.customer?.plans?.[0]?.items?.[0];
  expect(storeItem?.selectedDelivery?.edges[0]?.node?.menu?.products?.edges).toHaveLength(15);
  expect(storeItem?.deliveries?.edges.map(({ node }) => node?.state.type)).toEqual([
    'DeliveryStateUpcoming',
    'DeliveryStateDonated',
    'DeliveryStatePaused',
  ]);

  const home = answers.home.data?.customer?.plans?.[0]?.items?.[0]?.deliveries?.edges;
  expect(home?.map(({ node }) => node?.week)).toEqual(['2025-W34', '2025-W28', '2025-W27', '2025-W29']);

  const delivery = answers.cart.data?.customer?.plans?.[0]?.items?.[0]?.deliveries?.edges[0]?.node;
  expect(answers.weekCart.data?.customer?.plans?.[0]?.items?.[0]?.deliveries?.edges[0]?.node?.cart).toEqual(
    delivery?.cart,
  );

  for (const { data } of [answers.products, answers.otherProducts]) {
    const listing = data?.customer?.plans?.[0]?.items?.[0]?.delivery?.edges[0]?.node?.menu?.products?.edges;
    expect(listing?.map(({ node }) => node?.product.isAlcoholic)).toEqual([false]);
  }

  const details = answers.details.data?.customer?.plans?.[0]?.items?.[0]?.selectedDelivery?.edges[0]?.node;
  expect(details?.menu?.product?.product.cookingSteps).toHaveLength(6);

  expect(answers.updated.error?.message).toBe('No fixed answer for GetUpdatedDeliveries');
  expect(gatewayControls.requests).toEqual([]);
  expect(evaluated()).not.toEqual([]);
});

it.each([
  ['error_product_listing', 'Mocked error for E2E'],
  ['Error_Product_Listing', undefined],
  ['success_product_listing', undefined],
])('gives the product listing of the test %s: %s', async (testName, message) => {
  launch({ isE2ETesting: true, testName });
  const { answers } = await renderAnswers();

  expect(answers.products.error?.message).toBe(message);
  expect(answers.products.data === undefined).toBe(message !== undefined);
  expect(answers.store.error).toBeUndefined();
});

it('keeps the cache of each root to itself and stops its client with it', async () => {
  launch({ isE2ETesting: true });
  const first = await renderAnswers();
  const second = await renderAnswers();
  const stop = jest.spyOn(first.answers.store.client, 'stop');

  expect(first.answers.store.client).not.toBe(second.answers.store.client);
  first.unmount();
  expect(stop).toHaveBeenCalledTimes(1);
});

it('puts the fixture in place of the home deliveries on request, while the query runs', async () => {
  const { result } = renderHook(() => useGetHomeDeliveriesQuery({}, true), { wrapper: ApolloProviderWrapper });

  expect(result.current).toMatchObject({ loading: false, error: undefined });
  expect(result.current.data?.customer?.id).toBe('123123');
  await waitFor(() => expect(gatewayControls.requests).toHaveLength(1));
});
