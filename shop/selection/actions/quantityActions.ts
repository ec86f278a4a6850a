import type { SelectedProduct, UpdateSelection } from '../selectionState';
import { isPairedWith, lower, removeProduct, replaceFirstPairing } from './pairing';
import { performProductAction, stepDown, stepUp } from './performProductAction';
import { isSubscribed, skipThisWeek } from './subscriptionStatus';

/** Out of the box; what is subscribed only skips this week. */
const takeOut = (products: SelectedProduct[], product: SelectedProduct) => {
  if (isSubscribed(product)) skipThisWeek(product);
  else removeProduct(products, product);
};

/** What was brought along by a meal changes with it, and leaves with its last piece. */
const lowerPaired = (products: SelectedProduct[], mealId: string, change: (addOn: SelectedProduct) => void) => {
  for (const addOn of products.filter((product) => isPairedWith(product, mealId))) {
    change(addOn);
    if (addOn.quantity === 0) removeProduct(products, addOn);
  }
};

export const onIncreaseProduct = (update: UpdateSelection) => (productId: string) =>
  performProductAction(update, productId, (_, chosen, products, actionOverrides) => {
    chosen.quantity += stepUp(actionOverrides, productId);
    for (const product of products) {
      if (isPairedWith(product, productId)) product.quantity += stepUp(actionOverrides, product.id);
    }
  });

export const onDecreaseProduct = (update: UpdateSelection) => (productId: string) =>
  performProductAction(update, productId, (_, chosen, products, actionOverrides) => {
    lower(chosen, stepDown(actionOverrides, productId));
    const isGone = chosen.quantity === 0;
    if (isGone) takeOut(products, chosen);
    lowerPaired(products, productId, (addOn) => {
      lower(addOn, stepDown(actionOverrides, addOn.id));
      if (isGone) addOn.pairedWith = addOn.pairedWith?.filter((id) => id !== productId);
    });
  });

export const onRemoveProduct = (update: UpdateSelection) => (productId: string) =>
  performProductAction(update, productId, (_, chosen, products, actionOverrides) => {
    const { quantity } = chosen;
    takeOut(products, chosen);
    lowerPaired(products, productId, (addOn) => {
      lower(addOn, quantity * stepDown(actionOverrides, addOn.id));
      replaceFirstPairing(addOn, productId);
    });
  });

export const onSetProductQuantity = (update: UpdateSelection) => (productId: string, quantity: number) =>
  performProductAction(update, productId, (_, chosen) => {
    chosen.quantity = quantity;
  });
