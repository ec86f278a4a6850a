import { getValidAuth } from '../common/tokenManager';
import type { Middleware, RequestOptions } from './types';
import { keyWithoutCustomerData } from './withoutCustomerData';

/** A guest's request goes out without the header, and the gateway decides. */
const authorize = async (options: RequestOptions, forceRefresh = false): Promise<RequestOptions> => {
  const token = (await getValidAuth({ forceRefresh }))?.access_token;
  return token ? { ...options, headers: { ...options.headers, Authorization: `Bearer ${token}` } } : options;
};

/** Puts the customer's token on the request; a refused token is renewed and the request sent once more, never thrice. */
export const tokenMiddleware: Middleware = async (path, queryKey, options, next) => {
  console.debug('[TokenMiddleware]', { path, queryKey: keyWithoutCustomerData(queryKey) });
  const response = await next(path, queryKey, await authorize(options));
  if (response.status !== 401) return response;

  console.debug('[TokenMiddleware] Received 401, forcing token refresh', path);
  return next(path, queryKey, await authorize(options, true));
};
