export type QueryParameters = Record<string, string | number | boolean | null | undefined>;

export interface RequestOptions {
  /** GET when left out. */
  method?: string;
  headers?: Record<string, string>;
  /** Written in this order; a parameter without a value (undefined) is left out. */
  query?: QueryParameters;
  /** Sent as JSON. The caller names the content type. */
  data?: unknown;
  /** Set by the client: only its time limit aborts a request. */
  signal?: AbortSignal;
}

/** The key of the result in the shared cache; its first element is the request id. */
export type RequestKey = readonly unknown[];

export type FetchFunction = (path: string, queryKey: RequestKey, options?: RequestOptions) => Promise<Response>;

export type Middleware = (
  path: string,
  queryKey: RequestKey,
  options: RequestOptions,
  next: FetchFunction,
) => Promise<Response>;
