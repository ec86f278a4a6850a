import { DisabledReason, ShoppableProductState } from '@graphql';
import { selectOfferedId, selectPermission } from './productInBox';
import { createCart } from './testCart';

const { Available, SoldOut } = ShoppableProductState;
const { ItemLimitReached } = DisabledReason;

const MEAL = 'meal-chicken';
const VARIATION = 'meal-salmon';

interface Box {
  lines?: Record<string, number>;
  states?: Record<string, ShoppableProductState>;
  refused?: string[];
}

const open = ({ lines = {}, states = {}, refused = [] }: Box) => ({
  selection: createCart(
    Object.entries(lines).map(([id, quantity]) => ({ id, quantity })),
    {
      productAvailability: Object.entries(states).map(([id, state]) => ({ id, state })),
      actionOverrides: {
        disableAllActions: false,
        productOverrides: refused.map((productId) => ({
          productId,
          actionsOverrides: (['IncreaseQuantity', 'Subscribe'] as const).map((type) => ({
            type,
            allowed: false,
            reason: ItemLimitReached,
          })),
        })),
      },
    },
  ),
});

it.each<[string, Box, string]>([
  [
    'a salmon that is sold out',
    { lines: { [VARIATION]: 1 }, states: { [MEAL]: Available, [VARIATION]: SoldOut } },
    VARIATION,
  ],
  ['a salmon whose original is refused', { lines: { [VARIATION]: 1 }, refused: [MEAL] }, VARIATION],
  ['both, the salmon first', { lines: { [VARIATION]: 1, [MEAL]: 1 } }, VARIATION],
  ['an empty line of the salmon', { lines: { [VARIATION]: 0 } }, MEAL],
  ['nothing, and the salmon is left', { states: { [MEAL]: SoldOut, [VARIATION]: Available } }, VARIATION],
  ['nothing, and the original is left', { states: { [VARIATION]: SoldOut, [MEAL]: Available } }, MEAL],
  ['nothing, and nothing is left', { states: { [MEAL]: SoldOut, [VARIATION]: SoldOut } }, MEAL],
])('judges a card by what it offers: %s', (_, box, id) => {
  expect(selectOfferedId(open(box), [MEAL, VARIATION])).toBe(id);
});

it('refuses only what the gateway refuses', () => {
  const state = open({ lines: { granola: 1 }, states: { granola: SoldOut }, refused: ['bread'] });
  const judge = (id: string) =>
    (['IncreaseQuantity', 'Subscribe', 'DecreaseQuantity', 'Unsubscribe'] as const).map(
      (action) => selectPermission(state, id, action).isAllowed,
    );
  expect(judge('granola')).toEqual([true, true, true, true]);
  expect(selectPermission(state, 'bread', 'IncreaseQuantity')).toEqual({ isAllowed: false, reason: ItemLimitReached });
  expect(judge('unknown')).toEqual([true, true, true, true]);
});
