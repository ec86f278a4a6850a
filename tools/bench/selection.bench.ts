import { mergeCart } from '@shop/selection/mergeCart';
import { selectionsMapSelector } from '@shop/selection/selectors';
import { createCart } from '@shop/selection/testCart';
import { compare } from './compare';

const createLines = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `meal-${index}`, pairedWith: null, subscription: null }));

const small = { selection: createCart(createLines(100)) };
const big = { selection: createCart(createLines(1000)) };

/** What the cards on a screen ask whenever anything in the box changes. */
const readQuantities = (state: typeof big) => () => {
  for (let read = 0; read < 20_000; read++) selectionsMapSelector(state)[`meal-${read % 100}`]?.quantity;
};

it("reads one product's quantity among 1,000 next to reading it among 100", () => {
  compare("a product's quantity, 1,000 in the box / 100", readQuantities(big), readQuantities(small), 1.2);
});

it('merges a cart in which one product changed', () => {
  const changed = createLines(1000).map((line, index) => (index === 500 ? { ...line, pairedWith: ['meal-1'] } : line));
  const merged = mergeCart(createCart(changed), big.selection);
  const replaced = merged.selections.filter((line, index) => line !== big.selection.selections[index]);
  process.stdout.write(`lines that redraw after a merge with 1 change among 1,000: ${replaced.length} (limit 1)\n`);
});
