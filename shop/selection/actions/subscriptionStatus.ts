import { ProductSubscriptionStatus } from '@graphql';
import type { SelectedProduct } from '../selectionState';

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
