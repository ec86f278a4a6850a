import { watchCustomer } from '@bridge/repositories/customerChange';
import { getValidAuth } from '../common/tokenManager';
import type { Middleware, RequestOptions } from './types';
import { keyWithoutCustomerData } from './withoutCustomerData';

/**
 * Puts the customer's token on the request; a refused token is renewed and the request sent once more, never thrice. A
 * guest's goes out without the header, and so does one whose customer has gone: the gateway decides.
 */
export const tokenMiddleware: Middleware = async (path, queryKey, options, next) => {
  console.debug('[TokenMiddleware]', { path, queryKey: keyWithoutCustomerData(queryKey) });
  const hasCustomerGone = watchCustomer();
  const authorize = async (forceRefresh = false): Promise<RequestOptions> => {
    const token = (await getValidAuth({ forceRefresh }))?.access_token;
    if (!token || hasCustomerGone()) return options;
    return { ...options, headers: { ...options.headers, Authorization: `Bearer ${token}` } };
  };

  const response = await next(path, queryKey, await authorize());
  if (response.status !== 401 || hasCustomerGone()) return response;

  console.debug('[TokenMiddleware] Received 401, forcing token refresh', path);
  return next(path, queryKey, await authorize(true));
};
