import { change, fail, refresh, resolveDoubt, send, settle, startWith } from './changes';
import { initialState, type Selection, type SelectionState } from './selectionState';
import { createCart } from './testCart';

/** A selection that is told by the quantity of its one meal. */
const box = (quantity: number) => createCart([{ id: 'meal', quantity }]);
const getQuantity = (selection?: Selection) => selection?.selections[0]?.quantity;

type Step = (state: SelectionState) => Partial<SelectionState>;

const tap =
  (quantity: number): Step =>
  (state) => {
    const changed = { ...state, ...change(state, box(quantity)) };
    return { ...changed, ...send(changed) };
  };
const accept =
  (number: number): Step =>
  (state) =>
    settle(state, number, []);
const refuse =
  (number: number, type: 'BelowMinimum' | 'SoldOut' = 'SoldOut'): Step =>
  (state) =>
    settle(state, number, [{ type }]);
const lose =
  (number: number): Step =>
  (state) =>
    fail(state, number);
const learn =
  (quantity: number): Step =>
  (state) =>
    resolveDoubt(state, state.changes.newest, box(quantity));

// The box begins with 3, and each tap names the quantity that it leaves. What is shown after every step:
it.each<[string, [Step, number][]]>([
  [
    'keeps what is accepted',
    [
      [tap(4), 4],
      [accept(1), 4],
    ],
  ],
  [
    'goes back before both when both are refused',
    [
      [tap(4), 4],
      [tap(5), 5],
      [refuse(1), 5],
      [refuse(2), 3],
    ],
  ],
  [
    'keeps an older change that is still on its way',
    [
      [tap(4), 4],
      [tap(5), 5],
      [refuse(2), 4],
      [accept(1), 4],
    ],
  ],
  [
    'lets a newer save make up for an older one',
    [
      [tap(4), 4],
      [tap(5), 5],
      [lose(1), 5],
      [accept(2), 5],
      [learn(9), 5],
    ],
  ],
  [
    'goes back to a selection that is too small',
    [
      [tap(2), 2],
      [refuse(1, 'BelowMinimum'), 2],
      [tap(1), 1],
      [refuse(2), 2],
    ],
  ],
  [
    'takes a change whose answer was lost',
    [
      [tap(4), 4],
      [lose(1), 3],
      [learn(4), 4],
    ],
  ],
  [
    'ignores what is no longer held',
    [
      [tap(4), 4],
      [({ changes }) => ({ selection: box(7), changes: startWith(changes, box(7)) }), 7],
      [refuse(1), 7],
    ],
  ],
  [
    'ignores an older cart',
    [
      [tap(4), 4],
      [accept(1), 4],
      [tap(0), 0],
      [(state) => refresh(state, 1, createCart([])), 0],
    ],
  ],
])('%s', (_, steps) => {
  let state: SelectionState = { ...initialState, selection: box(3), changes: startWith(initialState.changes, box(3)) };
  const shown = steps.map(([step]) => {
    state = { ...state, ...step(state) };
    return getQuantity(state.selection);
  });
  expect(shown).toEqual(steps.map(([, quantity]) => quantity));
});
