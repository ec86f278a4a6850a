import { useFetch } from '../rest/useFetch';
import { type LocalizedParams, useLocalizeParams } from './marketParams';
import type { RequestId } from './requestIds';
import type { Getter } from './useRestQuery';

/** For requests that a press sends, for example: every call sends one, and its answer is not cached. */
export const useRestRequest = <Params extends object, Data>(
  requestId: RequestId,
  get: Getter<Params & LocalizedParams, Data>,
) => {
  const fetch = useFetch();
  const market = useLocalizeParams();
  return (params: Params): Promise<Data> => {
    const request = { ...params, ...market };
    return get(request, [requestId, request], fetch);
  };
};
