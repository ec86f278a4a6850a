import type { FetchFunction, QueryParameters, RequestKey } from '../rest/types';

/** The client adds no content type of its own. */
export const JSON_HEADERS = { 'Content-Type': 'application/json' };

interface JsonRequest {
  query?: QueryParameters;
  headers?: Record<string, string>;
}

/** The body is passed on as it is: nothing checks it. */
export const getJson = async <Data>(
  fetch: FetchFunction,
  queryKey: RequestKey,
  path: string,
  request: JsonRequest,
): Promise<Data> => {
  const response = await fetch(path, queryKey, { method: 'GET', ...request });
  return response.json();
};

export const postJson = async <Data>(
  fetch: FetchFunction,
  queryKey: RequestKey,
  path: string,
  request: JsonRequest & { data: unknown },
): Promise<Data> => {
  const response = await fetch(path, queryKey, { method: 'POST', headers: JSON_HEADERS, ...request });
  return response.json();
};
