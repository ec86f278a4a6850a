/*
 * Holds the innermost part of the REST client: it writes the address, sends one request and sorts
 * what can go wrong. An abort or a time-out keeps its own error type, while other failures to send
 * become a `FetchError` without a response. Tokens and error statuses are left to the middlewares
 * around it.
 */
import { maskSecrets } from '@bridge/maskSecrets';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { isAbortError, sendWithTimeout } from '../common/timeout';
import { FetchError, isFetchError } from './FetchError';
import type { FetchFunction, QueryParameters } from './types';

export class TimeoutError extends Error {
  override readonly name = 'TimeoutError';

  constructor(milliseconds: number) {
    super(`Request timed out after ${milliseconds}ms`);
  }
}

export const isTimeoutError = (error: unknown): error is TimeoutError => error instanceof TimeoutError;

/** The parts are joined as they are, and every address carries its "?". */
export const buildUrl = (baseUrl: string, path: string, query: QueryParameters = {}): string => {
  // Only undefined is dropped: `{ a: undefined, b: null }` becomes `b=null`.
  const parameters = Object.entries(query).flatMap(([name, value]) =>
    value === undefined ? [] : [[name, String(value)]],
  );
  return `${baseUrl}${path}?${new URLSearchParams(parameters)}`;
};

/** Sends one request to the base URL that the host named last. An answer with an error status counts as an answer. */
export const request: FetchFunction = async (path, queryKey, { method, headers, query = {}, data, signal } = {}) => {
  try {
    // Inside the `try`, so a failed lookup of the base URL also surfaces as a `FetchError`.
    const baseUrl = await AppConfigDataAccess.queries.getBaseUrlFromQueryClient();
    console.debug(
      '[NetworkingClient] Making request to:',
      buildUrl(baseUrl, path, maskSecrets(query)),
      'for queryKey:',
      maskSecrets(queryKey),
    );
    const body = data === undefined ? undefined : JSON.stringify(data);
    return await fetch(buildUrl(baseUrl, path, query), { method, headers, body, signal });
  } catch (error) {
    if (isFetchError(error) || isTimeoutError(error) || isAbortError(error)) throw error;
    throw new FetchError((error as Error | undefined)?.message || 'Unknown error occurred');
  }
};

/**
 * Replaces any signal the caller passed. `fetchClient` wraps only `request` in it, so the repeat
 * after a 401 gets a fresh limit, and waiting for a token doesn't count against it.
 */
export const withTimeout =
  (next: FetchFunction): FetchFunction =>
  (path, queryKey, options) =>
    sendWithTimeout(
      (signal) => next(path, queryKey, { ...options, signal }),
      (milliseconds) => new TimeoutError(milliseconds),
    );
