import { type DocumentNode, gql, type ObservableQuery } from '@apollo/client';
import { setupListeners } from '@bridge/repositories/setupListeners';
import {
  GetAddonSubscriptionDetailsDocument,
  GetCartDocument,
  GetHomeDeliveriesDocument,
  GetOrderConfirmationDocument,
  GetProductDetailsDocument,
  GetShoppableProductDetailsDocument,
  GetStoreCategoriesDataDocument,
  GetStoreInitialDataDocument,
  GetStoreProductsDocument,
  GetUpdatedDeliveriesDocument,
  ProductFavoriteFragmentFragmentDoc,
} from '@graphql';
import { gatewayControls } from '@simulator/gateway/controls';
import { host } from '@simulator/testing/host';
import { createCache } from './cache';
import { graphQLClient } from './client';

const menuOf = (id: string, categories: object[]) => ({ menu: { __typename: 'Menu', id, categories } });
const dinners = { __typename: 'Category', id: 'dinners' };

it('keeps the categories of each week apart, and the fields that only another query asked for', () => {
  const cache = createCache();
  const namesQuery = gql`
    query Names($week: ID) {
      menu(week: $week) { id categories { id name subcategories { id name } } }
    }
  `;
  const countsQuery = gql`
    query Counts($week: ID) {
      menu(week: $week) { id categories { id itemCount subcategories { id itemCount } } }
    }
  `;
  const quick = { __typename: 'Subcategory', id: 'quick' };
  const writeNames = (week: string, name: string) =>
    cache.writeQuery({
      query: namesQuery,
      variables: { week },
      data: menuOf(week, [{ ...dinners, name, subcategories: [{ ...quick, name: 'Quick' }] }]),
    });

  writeNames('W01', 'Dinners');
  writeNames('W02', 'Festive dinners');
  cache.writeQuery({
    query: countsQuery,
    variables: { week: 'W01' },
    data: menuOf('W01', [{ ...dinners, itemCount: 7, subcategories: [{ ...quick, itemCount: 3 }] }]),
  });

  const read = (week: string) => cache.readQuery({ query: namesQuery, variables: { week } });
  expect(read('W01')).toMatchObject(menuOf('W01', [{ name: 'Dinners', subcategories: [{ name: 'Quick' }] }]));
  expect(read('W02')).toMatchObject(menuOf('W02', [{ name: 'Festive dinners' }]));
});

it('keeps the boxes of a customer with several plans apart, though they come in the same week', () => {
  const cache = createCache();
  const query = gql`
    {
      customer {
        id
        plans { id items { id: planId deliveries { edges { node { id cart { id selections { id quantity } } } } } } }
      }
    }
  `;
  const planOf = (id: string, quantity: number) => {
    const selections = [{ __typename: 'ProductSelection', id: 'tacos', quantity }];
    const cart = { __typename: 'Cart', id: 'cart-W01', selections };
    const edges = [{ __typename: 'DeliveryEdge', node: { __typename: 'Delivery', id: 'W01', cart } }];
    const deliveries = { __typename: 'DeliveryConnection', edges };
    return { __typename: 'Plan', id, items: [{ __typename: 'PlanItem', id, deliveries }] };
  };
  const data = { customer: { __typename: 'Customer', id: '1', plans: [planOf('own', 1), planOf('parents', 4)] } };

  cache.writeQuery({ query, data });

  expect(cache.readQuery({ query })).toEqual(data);
});

it('lets a list of the store correct the heart of a product that was marked elsewhere', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  await setupListeners();
  host.signIn('active~heart');
  const fragment = ProductFavoriteFragmentFragmentDoc;
  const mark = { __typename: 'ProductFavorite', productId: 'lemon-garlic-chicken', isFavorite: true } as const;
  graphQLClient.writeFragment({ fragment, data: mark });

  await graphQLClient.query({ query: GetStoreProductsDocument, variables: { selectedWeek: '2027-W03' } });

  expect(graphQLClient.readFragment({ fragment, from: mark })).toMatchObject({ isFavorite: false });
});

it.each([
  'customer',
  'customer.plans',
  'customer.plans.items',
  'customer.plans.items.selectedDelivery.edges.node.menu',
])('keeps a loaded store when %s fails, for a single meal or for the store itself', async (field) => {
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation(); // The library tells what the failed answers lack.
  await setupListeners();
  host.signIn('active~failure');
  await graphQLClient.clearStore();
  const selectedWeek = '2027-W03';
  const store = graphQLClient.watchQuery({
    query: GetStoreInitialDataDocument,
    variables: { selectedWeek, startWeek: selectedWeek, categoryId: 'dinners' },
  });
  const meal = graphQLClient.watchQuery({
    query: GetShoppableProductDetailsDocument,
    variables: { selectedWeek, type: 'RTE', shoppableProductId: `lemon-garlic-chicken.${selectedWeek}` },
  });
  const { data: loaded } = await store.refetch();

  for (const query of [meal, store]) {
    gatewayControls.once(query.queryName ?? '', { emptyFields: [field], graphqlError: 'Simulated failure' });
    expect((await query.refetch()).error).toBeDefined();
    expect(store.getCacheDiff()).toMatchObject({ complete: true, result: loaded });
  }
});

it('takes the categories that come after an answer without any', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  await setupListeners();
  host.signIn('active~categories');
  await graphQLClient.clearStore();
  const weekId = '2027-W03';
  const categories = 'customer.plans.items.selectedDelivery.edges.node.menu.categories';
  const query = { query: GetStoreCategoriesDataDocument, variables: { weekId } };
  const request = () => graphQLClient.query({ ...query, errorPolicy: 'all', fetchPolicy: 'network-only' });

  gatewayControls.once('GetStoreCategoriesData', { emptyFields: [categories], graphqlError: 'Simulated failure' });
  expect((await request()).error).toBeDefined();
  expect((await request()).error).toBeUndefined();
});

describe('screens that stay mounted', () => {
  const selectedWeek = '2027-W03';
  const type = 'RTE';
  const describeDetails = (product: string): [DocumentNode, object] => [
    GetShoppableProductDetailsDocument,
    { selectedWeek, type, shoppableProductId: `${product}.${selectedWeek}` },
  ];
  const visit: [DocumentNode, object][] = [
    [GetHomeDeliveriesDocument, { type, startWeek: selectedWeek, weekSize: 5 }],
    [GetStoreInitialDataDocument, { selectedWeek, startWeek: selectedWeek, categoryId: 'dinners' }],
    [GetStoreCategoriesDataDocument, { weekId: selectedWeek, categoriesFilter: [{ type: 'diet', option: 'veggie' }] }],
    [GetStoreProductsDocument, { selectedWeek, filter: { category: { categoryId: 'dinners' } } }],
    ...['lemon-garlic-chicken', 'lemon-garlic-chicken-salmon', 'maple-granola'].map(describeDetails),
    [GetProductDetailsDocument, { productId: 'lemon-garlic-chicken' }],
    [GetAddonSubscriptionDetailsDocument, { selectedWeek, type, shoppableProductId: `maple-granola.${selectedWeek}` }],
    [GetCartDocument, { selectedWeek, upsellAddOnsCategory: 'featured-addons', includeUpsellAddOns: true }],
    [GetOrderConfirmationDocument, { selectedWeek }],
    [GetUpdatedDeliveriesDocument, { startWeek: selectedWeek, size: 7 }],
  ];

  it.each([
    ['the order of a visit', visit],
    ['the opposite order', visit.toReversed()],
  ])(
    "never make each other's queries load again, opened in %s",
    async (_order, documents) => {
      jest.spyOn(console, 'debug').mockImplementation();
      await setupListeners();
      host.signIn('active~cache');
      await graphQLClient.clearStore();
      gatewayControls.reset();

      const opened: ObservableQuery[] = [];
      const subscriptions: { unsubscribe: () => void }[] = [];
      for (const [query, variables] of documents) {
        await new Promise<void>((resolve, reject) => {
          const watched = graphQLClient.watchQuery({ query, variables });
          opened.push(watched);
          subscriptions.push(
            watched.subscribe(({ dataState, error }) => {
              if (error) reject(error);
              if (dataState === 'complete') resolve();
            }),
          );
        });
        const incomplete = opened.filter((watched) => !watched.getCacheDiff().complete);
        expect(incomplete.map(({ queryName }) => queryName)).toEqual([]);
      }
      await new Promise((resolve) => setTimeout(resolve, 200));

      const queries = gatewayControls.requests.map(({ operation, body }) => `${operation} ${JSON.stringify(body)}`);
      expect(queries).toEqual([...new Set(queries)]);
      for (const subscription of subscriptions) subscription.unsubscribe();
    },
    30_000,
  );
});
