import { invalidateRequest } from './invalidation';
import { postJson } from './json';
import type { LocalizedParams } from './marketParams';
import { RequestIds } from './requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from './useRestQuery';

interface PricedProduct {
  handle: string;
  qvWeek: string;
  /** Of the box line. */
  deliveryOption?: string;
  /** Of the meal-charge and add-on lines. */
  boxSku?: string;
  quantityPerCourse?: { index: number | string; quantity: number }[];
  recipeIndexes?: string[];
}

/** The cart of one week, as the price service reads it. */
export interface CartPriceRequest {
  week: string;
  weekId: string;
  /** The week is not the next editable delivery. */
  isFutureWeek: boolean;
  locale: string;
  country: string;
  boxSize: number;
  isFirstOrder: boolean;
  isRecurring: boolean;
  customerID: number;
  subscriptionID: number;
  planID: string;
  products: PricedProduct[];
  shippingAddress: { postcode: string };
}

/** Amounts are in major units of the market's currency. */
export interface CartPrice {
  products: (Record<string, unknown> & { unitPrice: number; priceId: string })[];
  subTotal: number;
  taxAmount: number;
  shippingAmount: number;
  shippingDiscountAmount: number;
  discountAmount: number;
  grandTotal: number;
  errorLoadingBenefit: boolean;
}

const postCartPrice: Getter<CartPriceRequest & LocalizedParams, CartPrice> = (request, queryKey, fetch) =>
  postJson(fetch, queryKey, `/v1/carts/${request.week}/price`, {
    query: { isFutureWeek: request.isFutureWeek },
    data: { ...request, country: request.systemCountry.toUpperCase() },
  });

/** Keyed by the request as the cart built it, which tells market and language itself. */
export const useCartPrice = <Selected = CartPrice>(
  request: CartPriceRequest,
  options?: RestQueryOptions<CartPrice, Selected>,
) =>
  useRestQuery(
    { requestId: RequestIds['cart.price'], params: request, get: postCartPrice, keyParams: [request] },
    options,
  );

const cartPriceCacheInvalidation = { invalidateCartPrice: () => invalidateRequest(RequestIds['cart.price']) };

export const useCartPriceCacheInvalidation = () => cartPriceCacheInvalidation;
