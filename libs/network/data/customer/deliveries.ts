import { getJson } from '../json';
import { type LocalizedParams, marketQuery } from '../marketParams';
import { RequestIds } from '../requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '../useRestQuery';
import type { Page } from './page';

export const DeliveryOptionStatus = {
  running: 'RUNNING',
  paused: 'PAUSED',
  skipped: 'SKIPPED',
  delivered: 'DELIVERED',
  pending: 'PENDING',
  donated: 'DONATED',
  received: 'RECEIVED',
  delivery_failed: 'DELIVERY_FAILED',
  preparing: 'PREPARING',
  shipped: 'SHIPPED',
} as const;

export const DeliveryOptionTypes = {
  plan: 'PLAN',
  bolt: 'BOLT',
  next_day_delivery: 'NEXT_DAY_DELIVERY',
} as const;

type ValueOf<T> = T[keyof T];

export interface CustomerDelivery {
  id: string;
  deliveryDate: string;
  /** The last moment for changes. */
  cutoffDate: string;
  orderId: string;
  status: ValueOf<typeof DeliveryOptionStatus>;
  subStatus: string;
  state: string;
  actionable: boolean;
  prepaid: boolean;
  deliveryBlocked: boolean;
  subscriptionId: number;
  holidayDelivery: string | null;
  holidayMessage: string | null;
  isHolidayShiftVisible: boolean;
  tracking: { tracking_link: string };
  allowedActions: {
    donate: boolean;
    mealSwap: boolean;
    oneOffChange: boolean;
    pause: boolean;
    updateDeliveryAddress: boolean;
    updateDeliveryWeekday: boolean;
    updatePaymentMethod: boolean;
  };
  availableOneOffOptions: { handle: string; deliveryDate: string }[];
  product: {
    handle: string;
    productName: string;
    price: number;
    shippingPrice: number;
    specialFee: number;
    family: { handle: string; name: string; tags: string[] };
    specs: { meals: number; recurrency: number; size: number };
  };
  deliveryOption: {
    handle: string;
    /** 1 is Monday. */
    deliveryDay: number;
    deliveryFrom: string;
    deliveryTo: string;
    deliveryName: string;
    price: number;
    priceInCents: number;
    type: ValueOf<typeof DeliveryOptionTypes>;
  };
}

interface DeliveriesParams {
  /** Week ids such as "2024-W45". */
  rangeStart?: string;
  rangeEnd?: string;
}

export const getCustomerDeliveries: Getter<DeliveriesParams & LocalizedParams, Page<CustomerDelivery>> = (
  { rangeStart, rangeEnd, ...market },
  queryKey,
  fetch,
) =>
  getJson(fetch, queryKey, '/api/customers/me/deliveries', { query: { ...marketQuery(market), rangeStart, rangeEnd } });

export const useCustomerDeliveries = <Selected = Page<CustomerDelivery>>(
  { rangeStart, rangeEnd }: DeliveriesParams,
  options?: RestQueryOptions<Page<CustomerDelivery>, Selected>,
) => {
  const params = { rangeStart: rangeStart || '2024-W45', rangeEnd: rangeEnd || '2025-W03' };
  return useRestQuery({ requestId: RequestIds['customer.deliveries'], params, get: getCustomerDeliveries }, options);
};

interface DeliveryParams {
  subscriptionId: string | number;
  week: string;
}

export const getDelivery: Getter<DeliveryParams & LocalizedParams, CustomerDelivery> = (params, queryKey, fetch) =>
  getJson(fetch, queryKey, `/api/subscriptions/${params.subscriptionId}/delivery_dates/${params.week}`, {
    query: marketQuery(params),
  });

export const useCustomerDelivery = <Selected = CustomerDelivery>(
  params: DeliveryParams,
  options?: RestQueryOptions<CustomerDelivery, Selected>,
) => useRestQuery({ requestId: RequestIds['customer.delivery'], params, get: getDelivery }, options);
