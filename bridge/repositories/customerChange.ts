import { useSyncExternalStore } from 'react';
import { type Auth, isCustomerAuth } from '../auth';
import { chooseToken, discardFallbackToken, watchFallbackToken } from './fallbackToken';

type Listener = () => void;

const goneListeners = new Set<Listener>();
const arrivedListeners = new Set<Listener>();
const toldListeners = new Set<Listener>();
let departures = 0;

let isTold = false;
let pushedToken: Auth | undefined;
const getCustomer = () => {
  const token = chooseToken(pushedToken);
  return isCustomerAuth(token) ? token : undefined;
};
let customer = getCustomer();

const compare = () => {
  const previous = customer;
  customer = getCustomer();
  if (previous && customer && customer.user_data?.id === previous.user_data?.id) return;
  if (previous) {
    departures += 1;
    for (const listener of goneListeners) listener();
  }
  if (customer) for (const listener of arrivedListeners) listener();
};

watchFallbackToken(compare);

/** A refreshed token that doesn't say whose it is belongs to the customer who is there. */
export const rememberCustomer = (record: { authToken?: Auth }) => {
  const { authToken } = record;
  if (!isCustomerAuth(authToken) || authToken.user_data?.id || !customer) return record;
  return { ...record, authToken: { ...authToken, user_data: customer.user_data } };
};

/** A customer token that disappears from the host's pushes is a sign-out, whoever asked for it. */
export const followPushedAuth = ({ authToken }: { authToken?: Auth }) => {
  const isSignOut = isCustomerAuth(pushedToken) && !isCustomerAuth(authToken);
  isTold = true;
  pushedToken = authToken;
  if (isSignOut) discardFallbackToken();
  compare();
  for (const listener of toldListeners) listener();
};

/** Whether the host has said yet who is signed in, if anybody. */
export const isCustomerTold = () => isTold;

const listenIn = (listeners: Set<Listener>) => (listener: Listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const onCustomerTold = listenIn(toldListeners);

/** The same for screens: their record of the customer counts as read after a while, also where the host says nothing. */
export const useIsCustomerTold = () => useSyncExternalStore(onCustomerTold, isCustomerTold, isCustomerTold);

/**
 * Calls back when the customer has signed out or somebody else has taken over, also while no root is mounted. It does so
 * within the host's push: whatever comes next is the next one's.
 */
export const onCustomerGone = listenIn(goneListeners);

/** Calls back when somebody has signed in: a guest, or the next customer. */
export const onCustomerArrived = listenIn(arrivedListeners);

/** Tells at any later time whether the customer of this moment has gone. What they began isn't the next one's. */
export const watchCustomer = () => {
  const before = departures;
  return () => departures !== before;
};

const getDepartures = () => departures;

/** Another value for each customer; a guest who signs in keeps it. As a key, it lets screens start anew. */
export const useCustomerKey = () => useSyncExternalStore(onCustomerGone, getDepartures, getDepartures);
