import { onSignOut } from '@app/sign-out/onSignOut';
import { queryClient } from '@bridge/queryClient';
import type { FetchFunction, RequestKey } from '@libs/network/rest/types';
import { retryWithBackoff } from './retryWithBackoff';

export const ITERABLE_SIGNER = 'iterable';

interface Params {
  subscriber_id: string;
  signer: string;
}

interface CrmToken {
  /** Signed by the gateway; the CRM vendor knows the subscriber by it. */
  token: string;
}

const AUTH_TOKEN = 'auth-token';
const authTokenKey = ({ subscriber_id, signer }: Params) => [AUTH_TOKEN, subscriber_id, signer] as const;

onSignOut(() => queryClient.removeQueries({ queryKey: [AUTH_TOKEN] }));

/** Asks the gateway each time. */
export const getAuthToken = (
  { subscriber_id, signer }: Params,
  queryKey: RequestKey,
  fetch: FetchFunction,
): Promise<CrmToken> =>
  retryWithBackoff(
    async () => (await fetch(`/api/subscriber/${subscriber_id}/jwt`, queryKey, { query: { signer } })).json(),
    { operationName: 'fetch auth token' },
  );

/** Asks for a new token and keeps it. */
export const renewAuthToken = async (params: Params, fetch: FetchFunction): Promise<CrmToken> => {
  const queryKey = authTokenKey(params);
  const token = await getAuthToken(params, queryKey, fetch);
  queryClient.setQueryData(queryKey, token);
  return token;
};

/** The token that is kept, whatever its age. Only where there is none, the gateway is asked. */
export const getAuthTokenFromCache = async (params: Params, fetch: FetchFunction): Promise<CrmToken> => {
  const held = queryClient.getQueryData<CrmToken>(authTokenKey(params));
  if (held) return held;
  console.debug('[CRM][getAuthTokenFromCache] No cache available, fetching auth token for:', params);
  return renewAuthToken(params, fetch);
};
