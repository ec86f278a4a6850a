import { type DocumentNode, print } from 'graphql';
import { issueAuth } from '../cast';
import { gateway } from './gateway';

/** One request as the layer would send it, signed in as a customer of the cast or as nobody. */
export const send = (path: string, customer?: string, { headers, ...init }: RequestInit = {}) =>
  gateway(
    new Request(`http://gateway.test${path}`, {
      ...init,
      headers: { ...headers, ...(customer && { Authorization: `Bearer ${issueAuth(customer).access_token}` }) },
    }),
  );

/** One GraphQL operation, with the status of its answer. */
export const ask = async (document: DocumentNode | string, variables: object, customer = 'active') => {
  const query = typeof document === 'string' ? document : print(document);
  const response = await send('/graphql', customer, { method: 'POST', body: JSON.stringify({ query, variables }) });
  return { status: response.status, ...(await response.json()) };
};
