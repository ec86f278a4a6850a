/*
 * Looks at how the cart selection copes with size: reading quantities from a big and a small box,
 * merging 1,000 lines with one change, and merging a week's cart from the simulator's gateway. Two
 * tests print time ratios through compare; the middle one counts lines, so its figure doesn't
 * depend on the machine's speed.
 */
import { GetCartForSelectedWeekDocument } from '@graphql';
import { mergeCart } from '@shop/selection/mergeCart';
import { selectCartFragmentFromCartForSelectedWeek } from '@shop/selection/selectCart';
import { selectionsMapSelector } from '@shop/selection/selectors';
import { createCart } from '@shop/selection/testCart';
import { ask } from '@simulator/gateway/testClient';
import { compare } from './compare';

const createLines = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `meal-${index}`, pairedWith: null, subscription: null }));

const small = { selection: createCart(createLines(100)) };
const big = { selection: createCart(createLines(1000)) };

/** What the cards on a screen ask whenever anything in the box changes. */
const readQuantities = (state: typeof big) => () => {
  // Asks for meal-0 to meal-99, which both boxes hold, so the two sides differ in the size of the
  // box alone. The selector is called again for each read and is part of the cost.
  for (let read = 0; read < 20_000; read++) selectionsMapSelector(state)[`meal-${read % 100}`]?.quantity;
};

it("reads one product's quantity among 1,000 next to reading it among 100", () => {
  compare("a product's quantity, 1,000 in the box / 100", readQuantities(big), readQuantities(small), 1.2);
});

it('merges a cart in which one product changed', () => {
  const changed = createLines(1000).map((line, index) => (index === 500 ? { ...line, pairedWith: ['meal-1'] } : line));
  const merged = mergeCart(createCart(changed), big.selection);
  // Compares by identity: a line counts once mergeCart gives another object at its index. Index
  // 500 alone has new content, so keeping the held object for equal lines yields 1.
  const replaced = merged.selections.filter((line, index) => line !== big.selection.selections[index]);
  process.stdout.write(`lines that redraw after a merge with 1 change among 1,000: ${replaced.length} (limit 1)\n`);
});

it("merges a real week's cart next to parsing the answer that brings it", async () => {
  const { data } = await ask(GetCartForSelectedWeekDocument, { selectedWeek: '2027-W02' });
  const text = JSON.stringify(data);
  const read = () => selectCartFragmentFromCartForSelectedWeek(JSON.parse(text));
  // Two separate parses: equal content, but no parsed object in common.
  const [held, fresh] = [read(), read()];
  if (!held || !fresh) throw new Error('The gateway has no cart');

  const repeat = (run: () => unknown) => () => {
    for (let round = 0; round < 10; round++) run();
  };
  compare(
    'merging a fresh cart / parsing its answer',
    repeat(() => mergeCart(fresh, held)),
    repeat(read),
    1,
  );
});
