import { getJson } from '../json';
import { type LocalizedParams, marketQuery } from '../marketParams';
import { RequestIds } from '../requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '../useRestQuery';

export interface CustomerInfo {
  id: string;
  uuid: string;
  firstName: string;
  lastName: string;
  email: string;
  activeSubscriptionId: number;
  freebiesNotSentCount: number;
  subscriptionIds: number[];
  /** One product SKU, despite the name. */
  activeSubscriptionSkus: string;
  birthday: string | null;
  socialLogin: { associatedAccounts: string[]; isNativeCustomer: boolean; hasCustomerPassword: boolean };
  salesRuleCode: string;
  experiments: string[];
  boxesReceived: number;
  locale: string;
  createdAt: string | Date;
  freeAddOnSubscriptions: { isRevoked: boolean; subscriptionId: number; isEnabled: boolean }[];
}

interface CustomerInfoParams {
  /** The signed-in customer when left out. */
  id?: string;
}

export const getCustomerInfo: Getter<CustomerInfoParams & LocalizedParams, CustomerInfo> = (params, queryKey, fetch) =>
  getJson(fetch, queryKey, `/api/customers/${params.id || 'me'}/info`, { query: marketQuery(params) });

export const useCustomerInfo = <Selected = CustomerInfo>(
  params: CustomerInfoParams,
  options?: RestQueryOptions<CustomerInfo, Selected>,
) => useRestQuery({ requestId: RequestIds['customer.info'], params, get: getCustomerInfo }, options);
