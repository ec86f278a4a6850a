import type { ApolloLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { createUuid } from '../../tracing/uuid';
import { CustomerGoneError } from '../common/CustomerGoneError';
import { getValidAuth } from '../common/tokenManager';
import { getUserAgent } from '../common/userAgent';

const { getBaseUrlFromQueryClient, getCurrentLocale } = AppConfigDataAccess.queries;

export const AUTHORIZATION_HEADER_KEY = 'authorization';

type Headers = Record<string, string>;

const setHeaders = (createHeaders: () => Headers | Promise<Headers>): ApolloLink =>
  new SetContextLink(async ({ headers }) => ({ headers: { ...headers, ...(await createHeaders()) } }));

/** Apollo Client asks for a newer media type otherwise, and then takes an answer with status 401 for a result. */
export const apolloHeadersLink = setHeaders(() => ({ accept: 'application/json' }));

export const userAgentLink = setHeaders(() => ({ 'User-Agent': getUserAgent() }));

export const localeLink = setHeaders(async () => ({
  'content-type': 'application/json',
  'accept-language': await getCurrentLocale(),
}));

export const requestIdLink = setHeaders(() => ({ 'X-Request-Id': createUuid() }));

/** Nothing for a guest: the operation goes out without the header, and the gateway decides. */
export const getAuthorization = async ({ forceRefresh = false } = {}): Promise<string | undefined> => {
  const auth = await getValidAuth({ forceRefresh });
  return auth?.access_token ? `${auth.token_type} ${auth.access_token}` : undefined;
};

export const authLink = new SetContextLink(async ({ headers, hasCustomerGone }) => {
  const authorization = await getAuthorization().catch((error) =>
    console.error('[AuthLink] Failed to fetch valid auth token:', error),
  );
  if (hasCustomerGone?.()) throw new CustomerGoneError();
  return authorization ? { headers: { ...headers, [AUTHORIZATION_HEADER_KEY]: authorization } } : {};
});

/** The address that traces show. `httpLink` finds its own, and stays with the first one that the host has named. */
export const endpointLink = new SetContextLink(async () => {
  try {
    return { uri: `${(await getBaseUrlFromQueryClient()).replace(/\/+$/, '')}/graphql` };
  } catch (error) {
    console.error('Error getting base url', error);
    return { uri: '' };
  }
});
