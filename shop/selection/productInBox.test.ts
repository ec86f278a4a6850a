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

it.each<[string, Box, string, boolean]>([
  [
    'a salmon that is sold out',
    { lines: { [VARIATION]: 1 }, states: { [MEAL]: Available, [VARIATION]: SoldOut } },
    VARIATION,
    false,
  ],
  [
    'a salmon whose original is sold out',
    { lines: { [VARIATION]: 1 }, states: { [MEAL]: SoldOut, [VARIATION]: Available } },
    VARIATION,
    true,
  ],
  ['a salmon whose original is refused', { lines: { [VARIATION]: 1 }, refused: [MEAL] }, VARIATION, true],
  ['both, the salmon first', { lines: { [VARIATION]: 1, [MEAL]: 1 } }, VARIATION, true],
  ['an empty line of the salmon', { lines: { [VARIATION]: 0 } }, MEAL, true],
  ['nothing, and the salmon is left', { states: { [MEAL]: SoldOut, [VARIATION]: Available } }, VARIATION, true],
  ['nothing, and the original is left', { states: { [VARIATION]: SoldOut, [MEAL]: Available } }, MEAL, true],
  ['nothing, and nothing is left', { states: { [MEAL]: SoldOut, [VARIATION]: SoldOut } }, MEAL, false],
])('judges a card by what it offers: %s', (_, box, id, isAllowed) => {
  const state = open(box);
  expect(selectOfferedId(state, [MEAL, VARIATION])).toBe(id);
  expect(selectPermission(state, id, 'IncreaseQuantity').isAllowed).toBe(isAllowed);
});

it('lets a customer have less of what is sold out, but not more', () => {
  const state = open({ lines: { granola: 1 }, states: { granola: SoldOut }, refused: ['bread'] });
  const judge = (id: string) =>
    (['IncreaseQuantity', 'Subscribe', 'DecreaseQuantity', 'Unsubscribe'] as const).map(
      (action) => selectPermission(state, id, action).isAllowed,
    );
  expect(judge('granola')).toEqual([false, false, true, true]);
  expect(selectPermission(state, 'bread', 'IncreaseQuantity')).toEqual({ isAllowed: false, reason: ItemLimitReached });
  expect(judge('unknown')).toEqual([true, true, true, true]);
});
