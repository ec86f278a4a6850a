import { ProductSubscriptionStatus } from '@graphql';
import type { SelectedProduct } from '../selectionState';

/** `pairedWith` lists the meals that an add-on comes with, and names a meal as often as it was paired with it. */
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

const { Skipped, Subscribed } = ProductSubscriptionStatus;

const hasStatus = ({ subscription }: SelectedProduct, status: ProductSubscriptionStatus) =>
  subscription?.status === status && subscription.quantity > 0;

export const isSubscribed = (product: SelectedProduct) => hasStatus(product, Subscribed);
export const isSkipped = (product: SelectedProduct) => hasStatus(product, Skipped);

/** It comes again next week. */
export const skipThisWeek = (product: SelectedProduct) => {
  product.quantity = 0;
  if (product.subscription) product.subscription.status = Skipped;
};

export const subscribe = (product: SelectedProduct, quantity: number) => {
  product.quantity = quantity;
  product.subscription = { ...product.subscription, quantity, status: Subscribed };
};
