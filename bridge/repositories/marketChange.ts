import { useSyncExternalStore } from 'react';
import type { AppConfig } from './appConfig';

type Market = Partial<Pick<AppConfig, 'country' | 'locale'>>;

const listeners = new Set<() => void>();
let isTold = false;
let changes = 0;

/** `before` is the cached record: the host's last one, or the initial state if the host was silent until now. */
export const followPushedConfig = (market: Market, before: Market | undefined) => {
  isTold = true;
  if (!before || (market.country === before.country && market.locale === before.locale)) return;
  changes += 1;
  for (const listener of listeners) listener();
};

/** Whether the host has said yet where the app runs. */
export const isConfigTold = () => isTold;

/** Calls back when the host changes the market or the language. */
export const onMarketChange = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const getChanges = () => changes;

/** Changes with each change of the market or language: what the host answered before may not hold any more. */
export const useMarketKey = () => useSyncExternalStore(onMarketChange, getChanges, getChanges);
