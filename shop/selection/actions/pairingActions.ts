import type { UpdateSelection } from '../selectionState';
import { performProductAction, stepDown, stepUp } from './performProductAction';
import { addPairing, lower, removeProduct, replaceFirstPairing } from './productLine';

export const onAttachPairing = (update: UpdateSelection) => (mealId: string, addOnId: string) =>
  performProductAction(update, mealId, (_, meal, products, actionOverrides) => {
    const amount = stepUp(actionOverrides, addOnId) * meal.quantity;
    const addOn = products.find(({ id }) => id === addOnId);
    if (addOn) {
      addPairing(addOn, mealId);
      addOn.quantity += amount;
    } else {
      products.push({ id: addOnId, legacyCourseIndex: addOnId, quantity: amount, pairedWith: [mealId] });
    }
  });

export const onDetachPairing = (update: UpdateSelection) => (mealId: string, addOnId: string) =>
  performProductAction(update, mealId, (_, meal, products, actionOverrides) => {
    const addOn = products.find(({ id }) => id === addOnId);
    if (!addOn) return;
    replaceFirstPairing(addOn, mealId);
    lower(addOn, meal.quantity * stepDown(actionOverrides, addOnId));
    if (addOn.quantity === 0) removeProduct(products, addOn);
  });

/** Takes another variation of a meal. What was paired with the meal goes along. */
export const onSwapCourse = (update: UpdateSelection) => (currentId: string, newId: string) =>
  performProductAction(update, currentId, (index, { quantity }, products) => {
    const chosenBefore = currentId === newId ? undefined : products.find(({ id }) => id === newId);
    if (chosenBefore) {
      chosenBefore.quantity += quantity;
      products.splice(index, 1);
    } else {
      products[index] = { id: newId, legacyCourseIndex: newId, quantity };
    }
    for (const product of products) replaceFirstPairing(product, currentId, newId);
  });
