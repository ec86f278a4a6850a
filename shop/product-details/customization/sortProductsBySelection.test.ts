/*
 * Checks the order in which add-ons are offered for the current meal, here "steak", and that
 * sorting leaves the given list alone.
 */
import { type BoxLines, sortProductsBySelection } from './sortProductsBySelection';

const ids = ['bread', 'salad', 'wine', 'fries'];
const pairings = ids.map((id) => ({ product: { id } }));

/**
 * The cast allows lines with nothing but the two fields that the sort reads.
 */
const createLines = (lines: Record<string, { quantity: number; pairedWith?: string[] }>) =>
  lines as unknown as BoxLines;
const listIds = (sorted: typeof pairings) => sorted.map(({ product }) => product.id);

// Fries beat salad through their partner steak. Wine has a line, but its quantity of 0 ranks it
// with bread, so those two keep their menu order.
it.each<[string, BoxLines, string[]]>([
  ['keeps the order of the menu while nothing is in the box', {}, ids],
  [
    'puts first what goes with the current meal, then what else is in the box',
    createLines({
      salad: { quantity: 1, pairedWith: ['soup'] },
      fries: { quantity: 1, pairedWith: ['steak'] },
      wine: { quantity: 0 },
    }),
    ['fries', 'salad', 'bread', 'wine'],
  ],
])('%s', (_, lines, expected) => {
  expect(listIds(sortProductsBySelection(pairings, lines, 'steak'))).toEqual(expected);
  // Array.sort works in place, so this fails if the function stops copying its input.
  expect(listIds(pairings)).toEqual(ids);
});
