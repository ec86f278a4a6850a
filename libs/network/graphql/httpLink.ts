import { BaseHttpLink } from '@apollo/client/link/http';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { isConfigTold } from '@bridge/repositories/marketChange';
import { sendWithTimeout } from '../common/timeout';

export class GraphQLTimeoutError extends Error {
  override readonly name = 'GraphQLTimeoutError';

  constructor(milliseconds: number) {
    super(`GraphQL request timed out after ${milliseconds}ms`);
  }
}

/** Sends to the resolved address, whatever address it is given. */
export const createTimeoutFetchWithUri =
  (resolveUri: () => Promise<string>): typeof fetch =>
  async (_uri, options) => {
    const uri = await resolveUri();
    return sendWithTimeout(
      (signal) => fetch(uri, { ...options, signal }),
      (milliseconds) => new GraphQLTimeoutError(milliseconds),
    );
  };

let resolvedEndpoint = '';

/** Fixed once the host has named it: a base URL that comes later moves the REST calls only. */
const resolveEndpoint = async (): Promise<string> => {
  if (resolvedEndpoint) return resolvedEndpoint;
  const baseUrl = await AppConfigDataAccess.queries.getBaseUrlFromQueryClient();
  const endpoint = `${baseUrl.replace(/\/$/, '')}/graphql`;
  if (isConfigTold()) resolvedEndpoint = endpoint;
  return endpoint;
};

export const httpLink = new BaseHttpLink({ fetch: createTimeoutFetchWithUri(resolveEndpoint) });
