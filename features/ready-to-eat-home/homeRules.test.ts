import { describeOrderCard } from './analytics/describeOrderCard';
import { getBenefitsText } from './benefits-pill/getBenefitsText';
import { describeDelivery } from './card/describeDelivery';
import type { EnrichedDelivery, ProductEdge } from './data/EnrichedDelivery';
import { getDeliveryProducts } from './data/getDeliveryProducts';
import { findProgramWeek, type ProgramDelivery } from './feed-header/findProgramWeek';

const edge = (id: string, isAddon = false) => ({ node: { id, isAddon, product: { id } } }) as ProductEdge;
const list = (count: number, name: string, isAddon = false) =>
  Array.from({ length: count }, (_, index) => edge(`${name}${index}`, isAddon));
const choose = (id: string, quantity = 1, pairedWith: string[] = []) => ({ id, quantity, pairedWith });

describe('what a card shows of the menu', () => {
  const products = [...list(7, 'meal'), ...list(6, 'addon', true), edge('bread', true), edge('left out', true)];
  const selections = [
    ...Array.from({ length: 6 }, (_, index) => choose(`addon${index}`)),
    choose('bread', 1, ['meal0']),
    choose('left out', 0),
  ];
  const market = [edge('granola', true), { node: null }];

  it('is a preview while the week can change, and the whole order afterwards', () => {
    const preview = getDeliveryProducts(products, market, selections, false);
    expect(preview.meals).toHaveLength(5);
    expect(preview.addons.selectedAddons.map(({ node }) => node?.id)).toEqual(
      [0, 1, 2, 3, 4].map((index) => `addon${index}`),
    );
    expect(preview.addons.marketAddons).toEqual([]);

    const order = getDeliveryProducts(products, market, selections, true);
    expect(order.meals).toHaveLength(7);
    expect(order.addons.selectedAddons.at(-1)?.node?.id).toBe('bread');
    expect(order.addons.selectedAddons).toHaveLength(7);
  });

  it('offers add-ons to somebody who has none', () => {
    expect(getDeliveryProducts(list(1, 'meal'), market, []).addons).toEqual({
      selectedAddons: [],
      marketAddons: [market[0]],
    });
  });
});

describe('the parts of a card', () => {
  const describeCard = (type: string, isPostCutOff = false, addons: object = {}) =>
    describeDelivery({
      state: { type },
      isPostCutOff,
      cart: { config: { mealsSize: 8 }, selections: [] },
      menu: {
        products: {
          meals: list(2, 'meal'),
          addons: { selectedAddons: list(1, 'addon', true), marketAddons: [], ...addons },
        },
      },
    } as unknown as EnrichedDelivery);

  it.each([
    // state, meals, add-ons before the cut-off
    ['Upcoming', true, true],
    ['Paused', true, true],
    ['UltimateUnpause', true, true],
    ['Donated', true, false],
    ['Failed', true, false],
    ['Packing', true, false],
    ['OnTheWay', true, false],
    ['ReadyToCook', true, false],
    ['ReadyForFeedback', true, false],
    ['Blocked', false, false],
  ])('%s', (name, meals, addons) => {
    expect(describeCard(`DeliveryState${name}`)).toMatchObject({
      shouldRenderMealsCarousel: meals,
      shouldRenderAddonsCarousel: addons,
    });
    // What was ordered is shown whatever became of it.
    expect(describeCard(`DeliveryState${name}`, true).shouldRenderAddonsCarousel).toBe(true);
  });

  it('offers no add-ons for a closed order', () => {
    const offered = { selectedAddons: [], marketAddons: list(2, 'addon', true) };
    expect(describeCard('DeliveryStateUpcoming', false, offered).shouldRenderAddonsCarousel).toBe(true);
    expect(describeCard('DeliveryStateUpcoming', true, offered).shouldRenderAddonsCarousel).toBe(false);
  });
});

describe('the benefits of a week', () => {
  const benefit = (applicableTo: string, value = 6000, type = 'percent') => ({
    id: applicableTo,
    applicableTo,
    budget: { type, value },
  });
  const write = (benefits: object[], isSkipped = false, units = [{ promiseId: 'p', box: 2 }]) =>
    getBenefitsText(
      { benefits: { units }, promises: [{ id: 'p', units: [{ box: 1 }, { box: 2, benefits }] }] } as never,
      isSkipped,
      {
        translate: (key, params) =>
          key === 'wallet.pill.freeshipping'
            ? 'Free shipping'
            : `${key.replace('wallet.pill.', '')}${params ? `(${Object.values(params)[0] ?? '{{discount}}'})` : ''}`,
        formatBudget: ({ type, value }) => `${value / 100}${type === 'percent' ? '%' : ' dollars'}`,
      },
    );

  it.each([
    [write([benefit('mealbox')]), 'discounts.title discounts.meals(60%)'],
    [write([benefit('mealbox')], true), 'skipped-week.title discounts.meals(60%)'],
    [
      write([benefit('mealbox', 500, 'fixed'), benefit('yoga'), benefit('shipping')]),
      'discounts.title discounts.meals(5 dollars) | Free shipping',
    ],
    [write([benefit('yoga')]), 'discounts.title'],
    [write([{ applicableTo: 'shipping' }]), 'discounts.title Free shipping'],
    [write([{ applicableTo: 'mealbox' }]), 'discounts.title'],
    [write([benefit('mealbox'), { applicableTo: 'shipping' }]), 'discounts.title discounts.meals(60%)'],
    [write([], false, [{ promiseId: 'unknown', box: 2 }]), 'discounts.title'],
    [write([], false, Array(3).fill({ promiseId: 'p', box: 2 })), 'discountsCount.title.plural(3)'],
    [write([], true, Array(2).fill({ promiseId: 'p', box: 2 })), 'skippedWeek.discountsCount.title.plural(2)'],
  ])('read "%s"', (text, expected) => {
    expect(text).toBe(expected);
  });
});

describe('the week whose programme a customer looks for', () => {
  const now = new Date(2027, 0, 13, 15);
  const delivery = (day: number, hour = 12, changes: object = {}): ProgramDelivery =>
    ({
      week: `${day}`,
      dates: { deliveryDate: new Date(2027, 0, day, hour).toISOString() },
      state: { type: 'DeliveryStateUpcoming' },
      cart: { config: { handle: 'XA-PWL-8-1-0' } },
      ...changes,
    }) as ProgramDelivery;

  it.each([
    ['of the last days', [delivery(20), delivery(10)], '10'],
    ['from the start of the seventh day before', [delivery(5), delivery(6, 0), delivery(7)], '6'],
    ['else the next one', [delivery(13, 9), delivery(27), delivery(20)], '27'],
    ['no box of the sister brand', [delivery(20, 12, { cart: { config: { handle: 'XA-Vms-1' } } })], undefined],
    ['no skipped one', [delivery(20, 12, { state: { type: 'DeliveryStatePaused' } })], undefined],
    ['no one without a cart', [delivery(20, 12, { cart: null })], undefined],
  ])('%s', (_, deliveries, week) => {
    expect(findProgramWeek(deliveries, now)).toBe(week);
  });
});

it.each([
  [{ type: 'DeliveryStateUpcoming' }, '2027-01-20', 'pre-cutoff'],
  [{ type: 'DeliveryStateUpcoming' }, '2027-01-10', 'post-personal-cutoff'],
  [{ type: 'DeliveryStateUltimateUnpause', ultimateCutoffDate: '2027-01-14' }, '2027-01-10', 'post-personal-cutoff'],
  [{ type: 'DeliveryStateUltimateUnpause', ultimateCutoffDate: '2027-01-12' }, '2027-01-10', 'post-ultimate-cutoff'],
])('tells how late a customer sees a card: %j', (state, cutOffDate, phase) => {
  const { label, parameters } = describeOrderCard(
    { id: '7', week: 'W2', state, dates: { cutOffDate } } as never,
    Date.parse('2027-01-13'),
  );
  expect(label).toBe(`${state.type}|W2|${phase}|${cutOffDate}|false`);
  expect(parameters).toMatchObject({ delivery_id: '7', cut_off: phase });
});
