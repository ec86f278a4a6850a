import { getJson } from '@libs/network/data/json';
import { type LocalizedParams, marketQuery } from '@libs/network/data/marketParams';
import { RequestIds } from '@libs/network/data/requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '@libs/network/data/useRestQuery';

interface FreebiesCount {
  /** Free meals that the customer has earned by inviting friends. */
  count: number;
}

export const getFreebieCount: Getter<LocalizedParams, FreebiesCount> = (params, queryKey, fetch) =>
  getJson(fetch, queryKey, '/referral/freebies/count', { query: marketQuery(params) });

export const useGetFreebiesCount = <Selected = FreebiesCount>(
  params: object = {},
  options?: RestQueryOptions<FreebiesCount, Selected>,
) => useRestQuery({ requestId: RequestIds['free-food.freebies.count'], params, get: getFreebieCount }, options);
