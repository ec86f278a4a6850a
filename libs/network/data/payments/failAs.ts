import { FetchError, isFetchError } from '../../rest/FetchError';

/** For `catch`: names the request in the message when the gateway answered it with an error status. */
export const failAs = (request: string) => (error: unknown) => {
  if (!isFetchError(error) || !error.response) throw error;
  throw new FetchError(`${request} failed with status ${error.status}`, error.response);
};
