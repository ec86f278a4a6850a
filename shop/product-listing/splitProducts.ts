import type { ShoppableProductCardFragment } from '@graphql';

/** What is in the box comes first in a listing. A meal counts as chosen in any of its variations. */
export const splitProducts = (products: readonly ShoppableProductCardFragment[], selectionIds: readonly string[]) => {
  const chosen = new Set(selectionIds);
  const isChosen = ({ id, customization }: ShoppableProductCardFragment) =>
    chosen.has(id) || Boolean(customization?.group?.variations?.some((variation) => chosen.has(variation.id)));

  return { selected: products.filter(isChosen), unselected: products.filter((product) => !isChosen(product)) };
};
