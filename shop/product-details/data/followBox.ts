import type { Selection } from '../../selection/selectionState';

/** The parts of the box and the product that decide what is chosen. */
export interface BoxView {
  /** The product that was opened. */
  productId: string;
  lines?: Selection['selections'];
  /** The product's variations without itself; nothing for an add-on, and before the product is known. */
  variationIds?: readonly string[];
  /** Whether the ticked add-ons are those paired with the product itself, whichever variation is chosen. */
  isAnchored: boolean;
}

interface Choice {
  /** The chosen variation, or the product itself. */
  chosenId: string;
  /** The add-ons that are ticked for it. */
  pairingIds: string[];
  /**
   * The variation chosen when the add-ons were last read from the box. Another one now means that the customer
   * switched.
   */
  seenId: string;
  seen?: BoxView;
}

export const startChoice = (productId: string): Choice => ({ chosenId: productId, pairingIds: [], seenId: productId });

const isInBox = ({ lines = [] }: BoxView, productId: string) =>
  lines.some(({ id, quantity }) => id === productId && quantity > 0);

/**
 * Ticks what the box pairs with the meal. A switch to a variation that isn't in the box leaves the ticks as they are.
 */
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
 * Works out the choice anew whenever the box, the product or the chosen variation has changed. After any change of the box,
 * the variation in the box replaces one that the customer has only looked at.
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
