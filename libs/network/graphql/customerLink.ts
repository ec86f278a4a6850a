import { ApolloLink } from '@apollo/client';
import { watchCustomer } from '@bridge/repositories/customerChange';
import { map } from 'rxjs';
import { CustomerGoneError } from '../common/CustomerGoneError';

/** The answer to one customer's operation, a change above all, must not reach the next one's cache. */
export const customerLink = new ApolloLink((operation, forward) => {
  const hasCustomerGone = watchCustomer();
  operation.setContext({ hasCustomerGone });
  return forward(operation).pipe(
    map((result) => {
      if (hasCustomerGone()) throw new CustomerGoneError();
      return result;
    }),
  );
});
