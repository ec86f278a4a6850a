import type { SelectedProduct } from '../../selection/selectionState';

/** The lines of the box by product id. */
export type BoxLines = Readonly<Record<string, SelectedProduct | undefined>>;

/** A variation has an id of its own; a pairing goes by that of its add-on. */
type Choosable = { id: string } | { product: { id: string } };

const getId = (item: Choosable) => ('id' in item ? item.id : item.product.id);

/** Puts what is in the box first and, among add-ons that are in it, the one paired with the current variation. */
export const sortProductsBySelection = <Item extends Choosable>(
  products: readonly Item[],
  lines: BoxLines,
  currentId?: string,
): Item[] => {
  const rank = (item: Item) => ((lines[getId(item)]?.quantity ?? 0) > 0 ? 0 : 1);
  const getPartners = (item: Item) => (currentId ? lines[getId(item)]?.pairedWith : undefined);

  return [...products].sort((first, second) => {
    const partners = [getPartners(first), getPartners(second)];
    if (currentId && partners[0] && partners[1]) {
      const byPartner = Number(partners[1].includes(currentId)) - Number(partners[0].includes(currentId));
      if (byPartner !== 0) return byPartner;
    }
    return rank(first) - rank(second);
  });
};
