import { getJson } from '@libs/network/data/json';
import type { LocalizedParams } from '@libs/network/data/marketParams';
import { RequestIds } from '@libs/network/data/requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '@libs/network/data/useRestQuery';

interface Recipe {
  id: string;
  name?: string;
  image?: string;
}

export interface DeliveryMenu {
  week: string;
  meals: { recipe: Recipe }[];
  addOns?: { groups?: { addOns?: { recipe: Recipe }[] }[] } | null;
}

interface MenuParams {
  subscription: string;
  week: string;
  servings?: number;
  sku: string;
  customerPlanId: string;
  exclude?: readonly string[];
  excludeFeedback?: boolean;
  includeFutureFeedback?: boolean;
  enableFilters?: boolean;
  deliveryOption?: string;
  preference?: string;
  postcode?: string;
  enableCategories?: boolean;
  enableVersionDegradation?: boolean;
}

const getDeliveryMenu: Getter<MenuParams & LocalizedParams, DeliveryMenu> = (params, queryKey, fetch) =>
  getJson(fetch, queryKey, '/my-deliveries/menu', {
    headers: {
      'X-Market-API-Version': params.enableVersionDegradation ? '2' : '3',
      'X-Food-Categorization': params.enableCategories ? 'v1' : 'false',
    },
    query: {
      subscription: params.subscription,
      week: params.week,
      servings: String(params.servings ?? 0),
      'product-sku': params.sku,
      'delivery-option': params.deliveryOption ?? '',
      preference: params.preference ?? '',
      postcode: params.postcode ?? '',
      'exclude-feedback': String(params.excludeFeedback ?? false),
      locale: params.locale,
      exclude: params.exclude?.join(',') ?? '',
      'include-future-feedback': String(params.includeFutureFeedback ?? true),
      'include-filters': String(params.enableFilters ?? false),
      customerPlanId: params.customerPlanId,
      usesSmoothieBoxIsLocked: 'true',
    },
  });

/** The menu of a week, which exists also for customers without deliveries. */
export const useDeliveryMenuByWeek = (params: MenuParams, options?: RestQueryOptions<DeliveryMenu>) =>
  useRestQuery({ requestId: RequestIds['menu.byWeek'], params, get: getDeliveryMenu }, options);
