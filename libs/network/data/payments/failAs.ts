import { FetchError, isFetchError } from '../../rest/FetchError';

/** For `catch`: names the request whose answer was a refusal. Other failures speak for themselves. */
export const failAs = (request: string) => (error: unknown) => {
  if (!isFetchError(error) || !error.response) throw error;
  throw new FetchError(`${request} failed with status ${error.status}`, error.response);
};
