import { getJson } from '@libs/network/data/json';
import { type LocalizedParams, marketQuery, useQvPublicIDParams } from '@libs/network/data/marketParams';
import { RequestIds } from '@libs/network/data/requestIds';
import { type Getter, useRestQuery } from '@libs/network/data/useRestQuery';

interface ShippingAddress {
  address1: string;
  city: string;
  phone: string;
  postcode: string;
}

interface SubscriptionResponse {
  subscription?: {
    customer: { id: string; uuid: string };
    customerPlanId: string;
    productType: {
      handle: string;
      /** In cents. */
      price: number;
      specs: { meals: number; size: number };
    };
    product: { sku: string };
    deliveryOption: { handle: string; deliveryDate: string };
    shippingAddress: ShippingAddress;
  };
}

/** A cancelled plan, as far as it matters for taking it up again. */
export interface ReactivationSubscription {
  id: string;
  customerId: string;
  customerUUID: string;
  planId: string;
  productHandle: string;
  sku: string;
  meals: number;
  servings: number;
  /** In major units, not rounded. */
  pricePerServing: number;
  deliveryHandle: string;
  deliveryDate: string;
  shippingAddress: ShippingAddress;
}

const transformReactivationSubscription = (
  id: string,
  { subscription }: SubscriptionResponse,
): ReactivationSubscription | null => {
  if (!subscription) return null;
  const { customer, productType, deliveryOption, shippingAddress } = subscription;
  const { meals, size } = productType.specs;
  const servings = meals * size;
  const { address1, city, phone, postcode } = shippingAddress;
  return {
    id,
    customerId: customer.id,
    customerUUID: customer.uuid,
    planId: subscription.customerPlanId,
    productHandle: productType.handle,
    sku: subscription.product.sku,
    meals,
    servings,
    pricePerServing: productType.price / 100 / servings,
    deliveryHandle: deliveryOption.handle,
    deliveryDate: deliveryOption.deliveryDate,
    shippingAddress: { address1, city, phone, postcode },
  };
};

interface Params {
  subscriptionId: string;
  qvPublicID?: string;
}

/** An answer that lacks one of the records counts as a failed request. */
const getReactivationSubscription: Getter<Params & LocalizedParams, ReactivationSubscription | null> = async (
  params,
  queryKey,
  fetch,
) => {
  const response = await getJson<SubscriptionResponse>(fetch, queryKey, '/reactivation-subscription', {
    query: {
      ...marketQuery(params),
      is_v2: 'true',
      'subscription-id': params.subscriptionId,
      qv_public_id: params.qvPublicID,
    },
  });
  return transformReactivationSubscription(params.subscriptionId, response);
};

export const useReactivationBffSubscription = (subscriptionId: string | null) => {
  const { data, isLoading, error, refetch } = useRestQuery(
    {
      requestId: RequestIds['reactivation.subscription'],
      params: { subscriptionId: subscriptionId ?? '', qvPublicID: useQvPublicIDParams() },
      get: getReactivationSubscription,
    },
    { enabled: Boolean(subscriptionId) },
  );
  return { subscription: data ?? undefined, isLoading, error, refetch };
};
