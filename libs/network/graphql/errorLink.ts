import { ApolloLink, ServerError } from '@apollo/client';
import { catchError, from, switchMap, throwError } from 'rxjs';
import { AUTHORIZATION_HEADER_KEY, getAuthorization } from './headerLinks';

const renewAuthorization = async (operation: ApolloLink.Operation) => {
  const authorization = await getAuthorization({ forceRefresh: true }).catch((error) => {
    console.error('[ErrorLink] Failed to fetch valid auth token:', error);
    throw error;
  });
  if (!authorization) throw new Error('Failed to refresh token after 401 error');
  operation.setContext(({ headers }) => ({
    headers: { ...headers, [AUTHORIZATION_HEADER_KEY]: authorization },
    response: undefined, // Else the trace of a retry that gets no answer would show the 401.
  }));
};

/** A refused token is renewed and the operation sent once more; what comes back then is the result. */
export const errorLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError((error) => {
      // Set by the first step. An operation of one customer is never repeated as the next.
      const { hasCustomerGone } = operation.getContext() as { hasCustomerGone?: () => boolean };
      if (!ServerError.is(error) || error.statusCode !== 401 || hasCustomerGone?.()) return throwError(() => error);
      console.debug('[ErrorLink] Received 401 for GraphQL operation, forcing token refresh', operation.operationName);
      return from(renewAuthorization(operation)).pipe(
        switchMap(() => (hasCustomerGone?.() ? throwError(() => error) : forward(operation))),
      );
    }),
  ),
);
