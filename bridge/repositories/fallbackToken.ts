import { useSyncExternalStore } from 'react';
import { type Auth, isCustomerAuth } from '../auth';
import { localStorage } from '../localStorage';

export const LOCALSTORE_CUSTOMER_TOKEN = 'LOCALSTORE_CUSTOMER_TOKEN';
export const LOCALSTORE_HAS_LAUNCHED_BEFORE = 'LOCALSTORE_HAS_LAUNCHED_BEFORE';

const parseAuth = (text: string | undefined): Auth | undefined => {
  if (!text) return undefined;
  try {
    return (JSON.parse(text) as Auth | null) ?? undefined;
  } catch {
    console.warn('[AuthRepository] The stored customer token is not JSON and was ignored');
    return undefined;
  }
};

/** On a first launch, a token that an earlier installation left counts for this run only. */
const readStoredToken = (): Auth | undefined => {
  const hasLaunchedBefore = localStorage.getBoolean(LOCALSTORE_HAS_LAUNCHED_BEFORE);
  const stored = localStorage.getString(LOCALSTORE_CUSTOMER_TOKEN);
  if (hasLaunchedBefore !== true) {
    localStorage.remove(LOCALSTORE_CUSTOMER_TOKEN);
    localStorage.set(LOCALSTORE_HAS_LAUNCHED_BEFORE, true);
  }
  return parseAuth(stored);
};

let fallbackToken = readStoredToken();
const listeners = new Set<() => void>();

const getFallbackToken = () => fallbackToken;

/** The stored token counts while the host has pushed none, or only a guest's. */
export const chooseToken = (pushed: Auth | undefined, stored = fallbackToken) =>
  [pushed, stored].find(isCustomerAuth) ?? pushed ?? stored;

export const watchFallbackToken = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

export const useFallbackToken = () => useSyncExternalStore(watchFallbackToken, getFallbackToken, getFallbackToken);

/** After a sign-out the stored token must not sign the customer in again, neither now nor at the next launch. */
export const discardFallbackToken = () => {
  // Also one that the host has stored since the layer loaded.
  localStorage.remove(LOCALSTORE_CUSTOMER_TOKEN);
  if (!fallbackToken) return;
  fallbackToken = undefined;
  for (const listener of listeners) listener();
};
