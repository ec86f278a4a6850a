import type { CustomerDelivery } from './deliveries';
import type { CustomerSubscription } from './subscriptionTypes';

/** What the rules read of a subscription; anything may be missing in an answer. */
type Subscription = Pick<Partial<CustomerSubscription>, 'canceledAt' | 'nextDelivery' | 'isBlocked'> & {
  product?: Partial<CustomerSubscription['product']>;
  productType?: { family?: Family };
};

interface Family {
  tags?: string[];
  handle?: string;
  showMobile?: boolean;
}

export const PROGRAM_WEIGHT_LOSS_TAG = 'is_program_weightloss';

/** Marks the sister brand's products anywhere in a lower-cased SKU, such as "xa-vms-1-1-0". */
export const SUBSCRIPTION_PREDICATES = { VMS: 'vms' } as const;

export const isVMSSubscription = (subscription?: Subscription): boolean =>
  subscription?.product?.sku?.toLowerCase().includes(SUBSCRIPTION_PREDICATES.VMS) ?? false;

export const isSubBrandSubscription = isVMSSubscription;

export const isKorvaneSubscription = (subscription?: Subscription): boolean => !isVMSSubscription(subscription);

export const isKorvaneFormOnlySubscription = (subscriptions?: readonly Subscription[]): boolean =>
  subscriptions?.length === 1 && isVMSSubscription(subscriptions[0]);

export const isProgramsProductFamily = (family?: Family): boolean =>
  family?.tags?.includes(PROGRAM_WEIGHT_LOSS_TAG) ?? false;

export const isProgramSubscription = (subscription?: Subscription): boolean =>
  isProgramsProductFamily(subscription?.productType?.family);

export const isProgramDelivery = (delivery?: { product?: Partial<CustomerDelivery['product']> }): boolean =>
  isProgramsProductFamily(delivery?.product?.family);

const hasTag = (tag: string) => (subscription: Subscription) =>
  subscription.productType?.family?.tags?.includes(tag) ?? false;

export const isSeasonal = hasTag('SEASONAL');
export const isMain = (subscription: Subscription): boolean => !isSeasonal(subscription);
export const isThermomixBox = hasTag('THERMOMIX');

/** By product family, where `isVMSSubscription` goes by SKU: the two are not interchangeable. */
export const isKorvaneForm = (subscription: Subscription): boolean =>
  subscription.productType?.family?.handle === 'vms';

export const isShowMobile = (subscription: Subscription) => subscription.productType?.family?.showMobile;

export const isCanceled = (subscription: Subscription): boolean => Boolean(subscription.canceledAt);

export const isAccessible = (subscription: Subscription): boolean =>
  Boolean(subscription.nextDelivery) && subscription.isBlocked !== true;

/** A cancelled sister-brand subscription does not count. */
export const isSubscriptionCancelled = (subscriptions: readonly Subscription[]): boolean =>
  subscriptions.some((subscription) => isCanceled(subscription) && !isSubBrandSubscription(subscription));

export const multiSubscriptionEligible = <T extends Subscription>(subscriptions: readonly T[]): T[] =>
  subscriptions.filter(
    (subscription) =>
      isMain(subscription) && isAccessible(subscription) && !isCanceled(subscription) && !isKorvaneForm(subscription),
  );

export const accessibleAndNonCancelled = <T extends Subscription>(subscriptions: readonly T[]): T[] =>
  subscriptions.filter(
    (subscription) => isShowMobile(subscription) && isAccessible(subscription) && !isCanceled(subscription),
  );
