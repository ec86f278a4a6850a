import type { SelectedProduct } from '../selectionState';

/** An add-on notes the meals that it is paired with, once for each time it was. */
export const isPairedWith = ({ pairedWith }: SelectedProduct, mealId: string) => Boolean(pairedWith?.includes(mealId));

export const addPairing = (addOn: SelectedProduct, mealId: string) => {
  addOn.pairedWith = [...(addOn.pairedWith ?? []), mealId];
};

/** Takes one pairing back, or puts the meal's new variation in its place. */
export const replaceFirstPairing = (addOn: SelectedProduct, mealId: string, ...replacement: string[]) => {
  const index = addOn.pairedWith?.indexOf(mealId) ?? -1;
  if (index >= 0) addOn.pairedWith?.splice(index, 1, ...replacement);
};

/** No quantity falls below 0. */
export const lower = (product: SelectedProduct, amount: number) => {
  product.quantity -= Math.min(amount, product.quantity);
};

export const removeProduct = (products: SelectedProduct[], product: SelectedProduct) => {
  products.splice(products.indexOf(product), 1);
};
