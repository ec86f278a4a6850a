import { change } from '../changes';
import type { SelectedProduct, UpdateSelection } from '../selectionState';
import { performProductAction, stepDown, stepUp } from './performProductAction';
import { isPairedWith, isSubscribed, lower, removeProduct, replaceFirstPairing, skipThisWeek } from './productLine';

/** Removes a product from the box. A subscribed one keeps its line, and skips this week. */
const takeOut = (products: SelectedProduct[], product: SelectedProduct) => {
  if (isSubscribed(product)) skipThisWeek(product);
  else removeProduct(products, product);
};

/** Lowers the add-ons that are paired with a meal, and removes those of which none is left. */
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

/** Takes out every meal and what came with it; the other add-ons stay. */
export const onDeselectAllMeals = (update: UpdateSelection) => (): void =>
  update((state) => {
    const { selection } = state;
    if (!selection) return {};
    const { selections, config } = selection;
    // What the customer has just added has no SKU yet, and may be a meal.
    const isAddOn = ({ legacyProductSku }: SelectedProduct) =>
      Boolean(legacyProductSku) && legacyProductSku !== config.handle;
    const meals = selections.filter((product) => !isAddOn(product));
    const kept = selections.filter((product) => isAddOn(product) && !meals.some(({ id }) => isPairedWith(product, id)));
    return change(state, { ...selection, selections: kept });
  });
