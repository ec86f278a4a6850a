import type { SelectedProduct, Selection } from './selectionState';

const isSameLine = (a: SelectedProduct, b: SelectedProduct) =>
  a.legacyCourseIndex === b.legacyCourseIndex &&
  a.legacyProductSku === b.legacyProductSku &&
  a.subscription?.quantity === b.subscription?.quantity &&
  a.subscription?.status === b.subscription?.status &&
  (a.pairedWith ?? []).join() === (b.pairedWith ?? []).join();

/**
 * The gateway's fresh cart with the quantities that the customer sees. Lines that come out the same stay the same
 * objects, so that their cards don't redraw.
 */
export const mergeCart = (cart: Selection, held?: Selection): Selection => {
  if (!held) return cart;
  const selections = cart.selections.map((line) => {
    const known = held.selections.find(({ id }) => id === line.id);
    if (!known) return line;
    return isSameLine(line, known) ? known : { ...line, quantity: known.quantity };
  });
  return { ...cart, selections };
};
