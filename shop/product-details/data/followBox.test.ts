/*
 * Runs followBox through sequences of box views and checks which variation is chosen and which
 * add-ons are ticked. The helpers build lines and views around one product, "chicken", with the
 * variations "salmon" and "tofu".
 */
import { type BoxView, followBox, startChoice } from './followBox';

const line = (id: string, quantity = 1, pairedWith: string[] = []) =>
  ({ id, quantity, pairedWith, legacyCourseIndex: id, legacyProductSku: '' }) as NonNullable<BoxView['lines']>[number];

const view = (lines: BoxView['lines'], rest: Partial<BoxView> = {}): BoxView => ({
  productId: 'chicken',
  variationIds: ['salmon', 'tofu'],
  isAnchored: false,
  lines,
  ...rest,
});

/**
 * Stands for the customer's pick: chosenId changes but seenId stays, which is how followBox
 * recognises a switch.
 */
const choose = (chosenId: string, choice: ReturnType<typeof followBox>) => ({ ...choice, chosenId });
/**
 * Feeds the views in order, each result being the choice for the next, starting from a product
 * with nothing ticked.
 */
const opened = (...views: BoxView[]) => views.reduce(followBox, startChoice('chicken'));

describe('what a customer finds chosen', () => {
  const bread = line('bread', 1, ['salmon']);
  const salad = line('salad', 1, ['chicken', 'tofu']);

  // In the second case the ticks are first read for chicken, giving salad, and read again once
  // salmon is found in the box, giving bread. Anchored to the product itself, the third case keeps
  // salad although salmon is chosen.
  it.each<[string, BoxView, string, string[]]>([
    ['the product itself while none of it is in the box', view([line('soup')]), 'chicken', []],
    ['the variation in the box, with its add-ons', view([salad, line('salmon'), bread]), 'salmon', ['bread']],
    [
      'in the drawer, the add-ons of the product itself',
      view([salad, line('salmon'), bread], { isAnchored: true }),
      'salmon',
      ['salad'],
    ],
    ['an add-on itself, whatever is in the box', view([line('salmon')], { variationIds: undefined }), 'chicken', []],
    ['nothing ticked before the box is known', view(undefined), 'chicken', []],
  ])('%s', (_, seen, chosenId, pairingIds) => {
    // toMatchObject ignores the other fields of the choice, but an array must match in full, so an
    // extra tick fails.
    expect(opened(seen)).toMatchObject({ chosenId, pairingIds });
  });
});

it('keeps what is ticked while the customer looks at other variations, until the box changes', () => {
  const first = view([line('chicken'), line('bread', 1, ['chicken'])]);
  // Tofu isn't in the box, so bread stays ticked although it is paired with chicken.
  const looking = followBox(choose('tofu', opened(first)), first);
  expect(looking).toMatchObject({ chosenId: 'tofu', pairingIds: ['bread'] });
  // Such as after a press on the heart, which brings the same product anew.
  expect(followBox(looking, { ...first, variationIds: ['salmon', 'tofu'] })).toBe(looking);

  // Lines are compared by identity, so the new array counts as a changed box. Neither variation is
  // in it, which brings the choice back to chicken and reads bread anew.
  const changed = view([...(first.lines ?? []), line('soup')]);
  expect(followBox(looking, changed)).toMatchObject({ chosenId: 'chicken', pairingIds: ['bread'] });
});

it('starts anew with another product', () => {
  const salmon = opened(view([line('salmon'), line('bread', 1, ['salmon'])]));
  // Keeps the very same lines, so the new productId alone has to reset the choice and drop the
  // tick on bread.
  const wine = view(salmon.seen?.lines, { productId: 'wine', variationIds: undefined });
  expect(followBox(salmon, wine)).toMatchObject({ chosenId: 'wine', pairingIds: [] });
});
