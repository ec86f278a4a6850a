import type { ActionOverrides, Selection } from './selectionState';
import { selectionsMapSelector } from './selectors';
import { shareEntries, shareUnchanged } from './shareUnchanged';

const mergeOverrides = (fresh: ActionOverrides, held: ActionOverrides): ActionOverrides =>
  fresh && { ...fresh, productOverrides: shareEntries(held?.productOverrides ?? [], fresh.productOverrides) };

/**
 * The gateway's fresh cart with the quantities that the customer sees. Whatever comes out the same stays the same object,
 * so that a card redraws only when its own product changed.
 */
export const mergeCart = (cart: Selection, held: Selection): Selection => {
  const known = selectionsMapSelector({ selection: held });
  const lines = cart.selections.map((line) => {
    const heldLine = known[line.id];
    return heldLine ? shareUnchanged(heldLine, { ...line, quantity: heldLine.quantity }) : line;
  });
  return {
    ...cart,
    selections: shareEntries(held.selections, lines),
    actionOverrides: mergeOverrides(cart.actionOverrides, held.actionOverrides),
    prices: shareEntries(held.prices, cart.prices),
    productAvailability: shareEntries(held.productAvailability, cart.productAvailability),
    config: shareUnchanged(held.config, cart.config),
  };
};
