import { getJson } from '../json';
import { type LocalizedParams, marketQuery } from '../marketParams';
import { RequestIds } from '../requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '../useRestQuery';
import type { Page } from './page';
import type { CustomerSubscription } from './subscriptionTypes';

const getSubscriptions: Getter<LocalizedParams, Page<CustomerSubscription>> = (params, queryKey, fetch) =>
  getJson(fetch, queryKey, '/api/customers/me/subscriptions', { query: marketQuery(params) });

export const useCustomerSubscriptions = <Selected = Page<CustomerSubscription>>(
  params: object,
  options?: RestQueryOptions<Page<CustomerSubscription>, Selected>,
) => useRestQuery({ requestId: RequestIds['customer.subscriptions'], params, get: getSubscriptions }, options);

interface SubscriptionParams {
  subscriptionId: string | number;
}

const getSubscription: Getter<SubscriptionParams & LocalizedParams, CustomerSubscription> = (params, queryKey, fetch) =>
  getJson(fetch, queryKey, `/api/subscriptions/${params.subscriptionId}`, { query: marketQuery(params) });

export const useCustomerSubscription = <Selected = CustomerSubscription>(
  params: SubscriptionParams,
  options?: RestQueryOptions<CustomerSubscription, Selected>,
) => useRestQuery({ requestId: RequestIds['customer.subscription'], params, get: getSubscription }, options);
