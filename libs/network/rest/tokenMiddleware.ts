import { maskSecrets } from '@bridge/maskSecrets';
import { watchCustomer } from '@bridge/repositories/customerChange';
import { CustomerGoneError } from '../common/CustomerGoneError';
import { getValidAuth } from '../common/tokenManager';
import type { Middleware } from './types';

/**
 * Puts the customer's token on the request. When the gateway refuses it, a new token is fetched and the request sent once
 * more. A guest's request goes out without the header. When the customer signs out meanwhile, the request isn't sent, or
 * its answer is dropped.
 */
export const tokenMiddleware: Middleware = async (path, queryKey, options, next) => {
  console.debug('[TokenMiddleware]', { path, queryKey: maskSecrets(queryKey) });
  const hasCustomerGone = watchCustomer();
  const stopForNext = () => {
    if (hasCustomerGone()) throw new CustomerGoneError();
  };

  const send = async (forceRefresh = false) => {
    const token = (await getValidAuth({ forceRefresh }))?.access_token;
    stopForNext();
    const headers = token ? { ...options.headers, Authorization: `Bearer ${token}` } : options.headers;
    const response = await next(path, queryKey, { ...options, headers });
    stopForNext();
    return response;
  };

  const response = await send();
  if (response.status !== 401) return response;
  console.debug('[TokenMiddleware] Received 401, forcing token refresh', path);
  return send(true);
};
