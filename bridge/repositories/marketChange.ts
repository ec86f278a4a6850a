import { useSyncExternalStore } from 'react';
import type { AppConfig } from './appConfig';

type Market = Partial<Pick<AppConfig, 'country' | 'locale'>>;

const listeners = new Set<() => void>();
let isTold = false;
let changes = 0;

/** The record before may also be the one that the layer made do with while the host was silent. */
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

/** Another value after each change of the market: what the host answered before belongs to the old one. */
export const useMarketKey = () => useSyncExternalStore(onMarketChange, getChanges, getChanges);
