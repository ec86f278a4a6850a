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

/** Whether the host has said yet who is signed in, or that nobody is. */
export const isCustomerTold = () => isTold;

const listenIn = (listeners: Set<Listener>) => (listener: Listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const onCustomerTold = listenIn(toldListeners);

/** The same for screens. Their query of the "auth" record can't tell: after 2 seconds of silence it counts as answered. */
export const useIsCustomerTold = () => useSyncExternalStore(onCustomerTold, isCustomerTold, isCustomerTold);

/**
 * Calls back when the customer has signed out or another one has signed in, also while no root is mounted. It does so within
 * the host's push, so that everything later belongs to the next customer.
 */
export const onCustomerGone = listenIn(goneListeners);

/** Calls back when somebody has signed in: a guest, or the next customer. */
export const onCustomerArrived = listenIn(arrivedListeners);

/** Gives back a function that tells, at any later time, whether the customer of this moment has gone. */
export const watchCustomer = () => {
  const before = departures;
  return () => departures !== before;
};

const getDepartures = () => departures;

/** A React key that changes when a customer goes, so that all screens start anew; not when a guest signs in. */
export const useCustomerKey = () => useSyncExternalStore(onCustomerGone, getDepartures, getDepartures);
