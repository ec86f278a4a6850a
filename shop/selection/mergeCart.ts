import { replaceEqualDeep } from '@tanstack/react-query';
import type { SelectedProduct, Selection } from './selectionState';
import { selectionsMapSelector } from './selectors';

const mergeLines = (cart: Selection, held: Selection): SelectedProduct[] => {
  const known = selectionsMapSelector({ selection: held });
  const lines = cart.selections.map((line) => {
    const heldLine = known[line.id];
    return heldLine ? replaceEqualDeep(heldLine, { ...line, quantity: heldLine.quantity }) : line;
  });
  const isSame = lines.length === held.selections.length && lines.every((line, at) => line === held.selections[at]);
  return isSame ? held.selections : lines;
};

/**
 * The gateway's fresh cart with the quantities that the customer sees. Whatever comes out the same stays the same object,
 * so that a card redraws only when its own product changed.
 */
export const mergeCart = (cart: Selection, held: Selection): Selection => ({
  ...replaceEqualDeep(held, { ...cart, selections: held.selections }),
  selections: mergeLines(cart, held),
});
