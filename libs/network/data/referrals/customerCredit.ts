import { getJson } from '../json';
import { type LocalizedParams, marketQuery } from '../marketParams';
import { RequestIds } from '../requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '../useRestQuery';

interface CustomerCredit {
  /** In minor units of the market's currency. */
  creditLeft: number;
}

const getCustomerCredit: Getter<LocalizedParams, CustomerCredit> = (params, queryKey, fetch) =>
  getJson(fetch, queryKey, '/api/customers/me/credit', { query: marketQuery(params) });

export const useGetCustomerCredit = <Selected = CustomerCredit>(
  params: object = {},
  options?: RestQueryOptions<CustomerCredit, Selected>,
) => useRestQuery({ requestId: RequestIds['referrals.customerCredit'], params, get: getCustomerCredit }, options);
