import { ProductSubscriptionStatus } from '@graphql';
import type { SelectedProduct, UpdateSelection } from '../selectionState';
import { logWarnProductNotFound, performProductAction } from './performProductAction';
import { skipThisWeek, subscribe } from './productLine';

/** `withInterceptions` reads the last argument, and may ask for the customer's age first. */
export const onSubscribe =
  (update: UpdateSelection) =>
  (productId: string, quantity: number, _isAlcoholic?: boolean): void =>
    performProductAction(
      update,
      productId,
      (_, chosen, products) => {
        const product: SelectedProduct = chosen ?? { id: productId, legacyCourseIndex: productId, quantity };
        subscribe(product, quantity);
        if (!chosen) products.push(product);
      },
      false,
    );

const changeSubscription =
  (change: (product: SelectedProduct, subscription: NonNullable<SelectedProduct['subscription']>) => void) =>
  (update: UpdateSelection) =>
  (productId: string): void =>
    performProductAction(update, productId, (_, chosen) => {
      if (chosen.subscription) change(chosen, chosen.subscription);
      else logWarnProductNotFound(productId);
    });

/** None this week. The weekly quantity stays, so that adding the product again continues the subscription. */
export const onPauseSubscription = changeSubscription(skipThisWeek);

export const onCancelSubscription = changeSubscription((product, subscription) => {
  product.quantity = 0;
  subscription.quantity = 0;
  subscription.status = ProductSubscriptionStatus.NotSubscribed;
});
