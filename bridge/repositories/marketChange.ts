import type { AppConfig } from './appConfig';

type Market = Partial<Pick<AppConfig, 'country' | 'locale'>>;

const listeners = new Set<() => void>();

/** The record before may also be the one that the layer made do with while the host was silent. */
export const followPushedConfig = (market: Market, before: Market | undefined) => {
  if (!before || (market.country === before.country && market.locale === before.locale)) return;
  for (const listener of listeners) listener();
};

/** Calls back when the host changes the market or the language. */
export const onMarketChange = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
