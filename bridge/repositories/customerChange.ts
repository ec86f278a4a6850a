import { type Auth, isCustomerAuth } from '../auth';
import { discardFallbackToken, getFallbackToken, watchFallbackToken } from './fallbackToken';

const listeners = new Set<() => void>();
let departures = 0;

let pushedToken: Auth | undefined;
const getCustomer = () => [pushedToken, getFallbackToken()].find(isCustomerAuth);
let customer = getCustomer();

const compare = () => {
  const previous = customer;
  customer = getCustomer();
  if (!previous || (customer && customer.user_data?.id === previous.user_data?.id)) return;
  departures += 1;
  for (const listener of listeners) listener();
};

watchFallbackToken(compare);

/** A customer token that disappears from the host's pushes is a sign-out, whoever asked for it. */
export const followPushedAuth = ({ authToken }: { authToken?: Auth }) => {
  const isSignOut = isCustomerAuth(pushedToken) && !isCustomerAuth(authToken);
  pushedToken = authToken;
  if (isSignOut) discardFallbackToken();
  compare();
};

/** Calls back when the customer has signed out or somebody else has taken over, also while no root is mounted. */
export const onCustomerGone = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Tells at any later time whether the customer of this moment has gone. What they began isn't the next one's. */
export const watchCustomer = () => {
  const before = departures;
  return () => departures !== before;
};
