import { getJson } from '@libs/network/data/json';
import { type LocalizedParams, marketQuery } from '@libs/network/data/marketParams';
import type { Getter } from '@libs/network/data/useRestQuery';

/** A piece that the server places on a screen. Each screen shows the kinds that it knows. */
export interface ScreenWidget {
  id: string;
  displayType: string;
  /** Only on widgets that stand among the products of a listing. */
  placement?: { index: number };
  content: Record<string, unknown>;
}

export interface ScreenConfigurationResponse {
  widgets?: ScreenWidget[];
}

export interface ScreenConfigurationParams {
  /** The server's name of the screen, such as "store_dinners". */
  screenName: string;
  week?: string;
}

export const getScreenConfiguration: Getter<
  ScreenConfigurationParams & LocalizedParams,
  ScreenConfigurationResponse
> = ({ screenName, systemCountry, locale, ...query }, queryKey, fetch) =>
  getJson(fetch, queryKey, `/api/screens/${encodeURIComponent(screenName)}`, {
    query: { ...marketQuery({ systemCountry, locale }), ...query },
  });
