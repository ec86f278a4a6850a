import { getJson, JSON_HEADERS } from '../json';
import { type LocalizedParams, marketQuery } from '../marketParams';
import { RequestIds } from '../requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '../useRestQuery';
import { failAs } from './failAs';

export interface CustomerBalance {
  /** Cash credit, in minor units of the market's currency. */
  amount?: number;
}

interface CustomerBalanceParams {
  customerUUID: string;
}

const getCustomerBalance: Getter<CustomerBalanceParams & LocalizedParams, CustomerBalance> = (
  params,
  queryKey,
  fetch,
) =>
  getJson<CustomerBalance>(fetch, queryKey, `/payments/customers/${params.customerUUID}/balance`, {
    headers: JSON_HEADERS,
    query: marketQuery(params),
  }).catch(failAs('Customer balance request'));

const FIVE_MINUTES = 5 * 60_000;

/** What the customer can pay with before the card is charged. */
export const useCustomerBalance = <Selected = CustomerBalance>(
  params: CustomerBalanceParams,
  options?: RestQueryOptions<CustomerBalance, Selected>,
) =>
  useRestQuery(
    { requestId: RequestIds['payments.customerBalance'], params, get: getCustomerBalance },
    { staleTime: FIVE_MINUTES, retry: 1, ...options },
  );
