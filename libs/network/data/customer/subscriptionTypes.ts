/** What the layer reads of a subscription; the gateway sends far more. */
export interface CustomerSubscription {
  id: string;
  customerPlanId: string;
  isBlocked: boolean;
  firstBoxDelivered: boolean;
  /** Empty while the subscription is not cancelled. */
  canceledAt?: string | null;
  nextDelivery?: string | null;
  nextModifiableDeliveryWeek?: string | null;
  couponCode?: string | null;
  voucherInfo?: { shipped_discounted_boxes: number } | null;
  product: { sku: string };
  productType: { family: { handle: string; tags: string[]; showMobile: boolean } };
}
