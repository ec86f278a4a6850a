import type { Selection } from '../../selection/selectionState';

/** What the box and the product say, as far as it decides the choice. */
export interface BoxView {
  /** The product that was opened. */
  productId: string;
  lines?: Selection['selections'];
  /** The product's variations without itself; nothing for an add-on, and before the product is known. */
  variationIds?: readonly string[];
  /** The add-ons that are ticked go with the product itself, whichever variation is chosen. */
  isAnchored: boolean;
}

export interface Choice {
  /** The chosen variation, or the product itself. */
  chosenId: string;
  /** The add-ons that are ticked for it. */
  pairingIds: string[];
  /** Of the last time that the box had a say; tells the customer's own switch from a change of the box. */
  seenId: string;
  seen?: BoxView;
}

export const startChoice = (productId: string): Choice => ({ chosenId: productId, pairingIds: [], seenId: productId });

const isInBox = ({ lines = [] }: BoxView, productId: string) =>
  lines.some(({ id, quantity }) => id === productId && quantity > 0);

/** Of a variation that isn't in the box yet, the customer keeps what was ticked before. */
const followPairings = (choice: Choice, view: BoxView): Choice => {
  const { chosenId, seenId } = choice;
  if (chosenId !== seenId && !isInBox(view, chosenId)) return { ...choice, seenId: chosenId };
  const anchor = view.isAnchored ? view.productId : chosenId;
  const pairingIds = (view.lines ?? []).filter(({ pairedWith }) => pairedWith?.includes(anchor)).map(({ id }) => id);
  return { ...choice, pairingIds, seenId: chosenId };
};

const followVariation = (choice: Choice, { variationIds, lines = [], productId }: BoxView): Choice => {
  if (!variationIds) return choice;
  const chosenId = variationIds.find((variationId) => lines.some(({ id }) => id === variationId)) ?? productId;
  return { ...choice, chosenId };
};

const isSameList = (first?: readonly string[], second?: readonly string[]) => String(first) === String(second);

/**
 * Brings a choice in line with the box whenever one of them has changed, and leaves it alone otherwise. Every change of
 * the box counts: a variation that was only looked at gives way to the one in the box.
 */
export const followBox = (choice: Choice, view: BoxView): Choice => {
  const { seen } = choice;
  const isOther = seen?.productId !== view.productId;
  const hasBoxChanged = isOther || seen?.lines !== view.lines || seen?.isAnchored !== view.isAnchored;
  const hasProductChanged = !isSameList(seen?.variationIds, view.variationIds);
  if (!hasBoxChanged && !hasProductChanged && choice.chosenId === choice.seenId) return choice;

  let next = isOther ? startChoice(view.productId) : choice;
  if (hasBoxChanged || next.chosenId !== next.seenId) next = followPairings(next, view);
  if (hasBoxChanged || hasProductChanged) next = followVariation(next, view);
  if (next.chosenId !== next.seenId) next = followPairings(next, view);
  return { ...next, seen: view };
};
