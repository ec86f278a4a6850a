/** The failure of a REST call: with `status` and `response` when the gateway answered, without them when it did not. */
export class FetchError extends Error {
  override readonly name = 'FetchError';
  readonly status?: number;
  readonly response?: Response;

  constructor(message: string, response?: Response) {
    super(message);
    this.status = response?.status;
    this.response = response;
  }

  static async fromResponse(response: Response): Promise<FetchError> {
    return new FetchError(`Request failed with status ${response.status}`, response);
  }
}

export const isFetchError = (error: unknown): error is FetchError => error instanceof FetchError;

/** Whether the gateway answered with a status from 400 to 499. */
export const isClientError = (error: unknown): error is FetchError =>
  isFetchError(error) && Math.floor((error.status ?? 0) / 100) === 4;

/** A token that has expired, a time-out, too many requests: the same request may succeed later. */
const TEMPORARY = [401, 408, 429];

/** Whether the gateway refused the request for what it asks: there is no use in sending it again. */
export const isRefusal = (error: unknown): boolean => isClientError(error) && !TEMPORARY.includes(error.status ?? 0);

/** Whether the gateway said that what was asked for isn't there. */
export const isNotFound = (error: unknown): boolean => isFetchError(error) && error.status === 404;
