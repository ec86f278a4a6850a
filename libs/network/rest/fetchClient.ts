import { FetchError } from './FetchError';
import { request, withTimeout } from './request';
import { tokenMiddleware } from './tokenMiddleware';
import type { FetchFunction, Middleware } from './types';

/** The first middleware is the outermost. */
export const applyMiddlewares = (middlewares: readonly Middleware[], fetchFunction: FetchFunction): FetchFunction =>
  middlewares.reduceRight<FetchFunction>(
    (next, middleware) =>
      (path, queryKey, options = {}) =>
        middleware(path, queryKey, options, next),
    fetchFunction,
  );

export const errorHandlingMiddleware: Middleware = async (path, queryKey, options, next) => {
  const response = await next(path, queryKey, options);
  if (!response.ok) throw await FetchError.fromResponse(response);
  return response;
};

export const fetchClient = applyMiddlewares([errorHandlingMiddleware, tokenMiddleware], withTimeout(request));

/** For code outside the component tree: without request id, user agent and span. */
export const getInternalFetch = (): FetchFunction => fetchClient;
