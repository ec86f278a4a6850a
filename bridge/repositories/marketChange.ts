import type { AppConfig } from './appConfig';

const listeners = new Set<() => void>();
let market: string | undefined;

export const followPushedConfig = ({ country, locale }: Partial<AppConfig>) => {
  const previous = market;
  market = `${country} ${locale}`;
  if (previous !== undefined && previous !== market) for (const listener of listeners) listener();
};

/** Calls back when the host changes the market or the language. */
export const onMarketChange = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
