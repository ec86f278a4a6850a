import { PlanDataAccess } from '@bridge/repositories/plan';
import { getCartQueryMock } from '@graphql/fixtures/getCartQueryMock';
import { createCart } from '@shop/selection/testCart';
import type { EnrichedProductItem } from './data/EnrichedProductItem';
import { findCartWeek } from './data/findCartWeek';
import { getWeeksWithMilestones } from './price-summary/loyalty/getWeeksWithMilestones';
import { calculateUpsellPrices } from './products/calculateUpsellPrices';
import { getAverageNutrition } from './products/getAverageNutrition';
import { getProductDescriptions } from './products/getProductDescriptions';

it.each([
  ['the plan’s own box', 'three', 1150, 1000],
  ['a box that leads back to the plan’s', 'four', 1200, 600],
  ['a box of another size', 'five', 1200, 850],
])('tells what a further meal costs beside %s', (_, currentProductType, current, next) => {
  const { config } = createCart([]);
  const sizes = { numberOfServings: 2, shippingPrice: 900, isAvailableForExtraMeals: true };
  const three = { ...config, ...sizes, handle: 'three', mealsSize: 3, unitPrice: 6000, oneOffPrice: 6300 };
  const four = { ...sizes, handle: 'four', mealsSize: 4, unitPrice: 7500, oneOffPrice: 8000 };
  const withNext = { ...three, variations: { ...config.variations, variations: [four] } };
  expect(calculateUpsellPrices({ currentProductType, config: withNext })).toEqual({
    currentPricePerMeal: current,
    nextPricePerMeal: next,
    nextPriceIsCheaper: true,
  });
  expect(calculateUpsellPrices({ currentProductType, config: three })).toBeUndefined();
});

it('averages each nutrient over the meals that tell it', () => {
  const eat = (quantity: number, nutrients: Record<string, number>) => ({
    selection: { quantity },
    product: { product: { nutrition: Object.entries(nutrients).map(([type, amount]) => ({ type, amount })) } },
  });
  const meals = [eat(2, { CALORIES: 500, PROTEIN: 31 }), eat(1, { CALORIES: 801, FAT: 9 }), eat(3, {})];
  expect(getAverageNutrition(meals as unknown as EnrichedProductItem[])).toEqual({
    averageCalories: 600,
    averageCarbs: 0,
    averageProtein: 31,
  });
});

it('is about the plan that the host names, where the box is saved, and else about the one of the link', () => {
  const [deliveryId, answer] = ['2025-W33', getCartQueryMock];
  const [plan] = answer.customer?.plans ?? [];
  const find = (planId?: string) => findCartWeek(answer, { planId, deliveryId })?.plan.id;
  expect([find(plan?.id), find(), find('other')]).toEqual([plan?.id, plan?.id, undefined]);
  jest.spyOn(PlanDataAccess.queries, 'peekPlanId').mockReturnValue(plan?.id);
  expect(find('other')).toBe(plan?.id);
});

it('finds the weeks whose box reaches a milestone', () => {
  const createWeek = (id: string, deliveryState: string, isEditable = true) => ({
    ...{ id, deliveryState, isEditable, isSkipped: !isEditable },
    ...{ deliveryDay: '', deliveryDate: '', cutOffDay: '', cutOffDate: '' },
  });
  const weeks = [
    createWeek('W1', 'DeliveryStateUpcoming'),
    createWeek('W2', 'DeliveryStatePaused', false),
    createWeek('W3', 'DeliveryStateUpcoming'),
    createWeek('W4', 'DeliveryStateUpcoming'),
  ];
  const milestones = [
    { at_progress: 4, type: 'normal' as const },
    { at_progress: 5, type: 'one_off_reward' as const },
    { at_progress: 6, type: 'of a later version' as 'normal' },
  ];
  expect([...getWeeksWithMilestones(weeks, { progress: 3, milestones })]).toEqual([
    ['W1', 'normal'],
    ['W3', 'one_off_reward'],
  ]);
  expect(getWeeksWithMilestones(weeks, { progress: 3, milestones: [] }).size).toBe(0);
});

it('says of an add-on that it is free, subscribed, paired and sent apart', () => {
  const item = {
    product: { id: 'a', isAddon: true, product: { label: { handle: 'label-ships-separately' } } },
    price: { totalAmount: '0' },
    selection: { quantity: 1, pairedWith: ['m'], subscription: { quantity: 2, status: 'SUBSCRIBED' } },
    pairedNames: ['Ramen'],
  } as unknown as EnrichedProductItem;
  const describe = (change: object) =>
    getProductDescriptions({ ...item, ...change }, (key) => key).map(({ text, subRows = [] }) =>
      [text, ...subRows].join('|'),
    );
  expect(describe({})).toEqual([
    'cart.loyalty.benefits.fxfl',
    'cart.revamp.extra.subscription',
    'cart.revamp.extra.pairing Ramen',
    'cart.revamp.dropshipping',
  ]);
  expect(describe({ pairedNames: ['Ramen', 'Tacos'] })[2]).toBe('cart.revamp.extra.pairing |Ramen|Tacos');
});
