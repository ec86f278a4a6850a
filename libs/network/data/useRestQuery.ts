import { queryClient } from '@bridge/queryClient';
import { type UseQueryOptions, type UseQueryResult, useQuery } from '@tanstack/react-query';
import type { FetchFunction, RequestKey } from '../rest/types';
import { useFetch } from '../rest/useFetch';
import { type LocalizedParams, useLocalizeParams } from './marketParams';
import type { RequestId } from './requestIds';

/** What a caller may lay over the query of a data hook, most often `enabled` and `select`. */
export type RestQueryOptions<Data, Selected = Data> = Partial<UseQueryOptions<Data, Error, Selected>>;

/** Sends one request and gives the parsed body. */
export type Getter<Params, Data> = (params: Params, queryKey: RequestKey, fetch: FetchFunction) => Promise<Data>;

interface RestQuery<Params extends object, Data> {
  requestId: RequestId;
  params: Params;
  get: Getter<Params & LocalizedParams, Data>;
  /** What tells the results of this request apart, when that is not all of its parameters. */
  keyParams?: readonly unknown[];
}

/** The read behind every REST data hook: keyed by request id and parameters, the market and language among them. */
export const useRestQuery = <Params extends object, Data, Selected = Data>(
  { requestId, params, get, keyParams }: RestQuery<Params, Data>,
  options: RestQueryOptions<Data, Selected> = {},
): UseQueryResult<Selected, Error> => {
  const fetch = useFetch();
  const request = { ...params, ...useLocalizeParams() };
  const queryKey = [requestId, ...(keyParams ?? [request])];
  return useQuery({ queryKey, queryFn: () => get(request, queryKey, fetch), ...options }, queryClient);
};
