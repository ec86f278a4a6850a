import { assertNever } from '@app/typing/assertNever';
import { ProductSubscriptionStatus } from '@graphql';
import type { TranslationParams } from '@libs/i18n/translations';

type SubscriptionFooterType = 'disabled' | 'paused' | 'selected' | 'unselected';

/** `isAllowed`: the customer may subscribe, or unsubscribe what is subscribed. */
export const getSubscriptionFooterType = (
  status: ProductSubscriptionStatus,
  isAllowed: boolean,
): SubscriptionFooterType => {
  if (!isAllowed) return 'disabled';
  switch (status) {
    case ProductSubscriptionStatus.Subscribed:
      return 'selected';
    case ProductSubscriptionStatus.Skipped:
      return 'paused';
    case ProductSubscriptionStatus.NotSubscribed:
      return 'unselected';
    default:
      return assertNever(status) ?? 'unselected';
  }
};

type Text = [key: string, params?: TranslationParams];

export const getSubscriptionLabel = (status: ProductSubscriptionStatus, subscriptionQuantity: number): Text => {
  if (status === ProductSubscriptionStatus.Skipped) return ['store.preselection-add-on.skipped-footer-text'];
  return status === ProductSubscriptionStatus.Subscribed
    ? ['store.preselection-add-on.quantity-footer-text', { subscriptionQuantity }]
    : ['store.preselection-add-on.footer-text'];
};

export const getSubscriptionTooltip = (type: SubscriptionFooterType, deliveryDate: string): Text => {
  if (type === 'paused') return ['store.subscription-add-on.skipped-week-tooltip'];
  if (type === 'selected') return ['store.subscription-add-on.subscribed-product-tooltip'];
  // The date may come late, or not at all, and the sentence needs it.
  return deliveryDate
    ? ['store.subscription-add-on.no-selection-tooltip', { deliveryDate }]
    : ['store.preselection-add-on.footer-text'];
};
