import { getJson } from '@libs/network/data/json';
import { type LocalizedParams, marketQuery } from '@libs/network/data/marketParams';
import { RequestIds } from '@libs/network/data/requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '@libs/network/data/useRestQuery';

/** A piece that the server places on a screen. Each screen shows the kinds that it knows. */
export interface ScreenWidget {
  id: string;
  displayType: string;
  /** Only on widgets that stand among the products of a listing. */
  placement?: { index: number };
  content: Record<string, unknown>;
}

/** A widget's text, or nothing: the server may write anything into its content. */
export const readText = (value: unknown) => (typeof value === 'string' ? value : '');

export interface ScreenConfigurationResponse {
  widgets?: ScreenWidget[];
}

export interface ScreenConfigurationParams {
  /** The server's name of the screen, such as "store_dinners". */
  screenName: string;
  week?: string;
}

const getScreenConfiguration: Getter<ScreenConfigurationParams & LocalizedParams, ScreenConfigurationResponse> = (
  { screenName, systemCountry, locale, ...query },
  queryKey,
  fetch,
) =>
  getJson(fetch, queryKey, `/api/screens/${encodeURIComponent(screenName)}`, {
    query: { ...marketQuery({ systemCountry, locale }), ...query },
  });

interface Options extends Pick<RestQueryOptions<ScreenConfigurationResponse>, 'retry'> {
  enabled?: boolean;
}

/** One that failed isn't asked for again by the next screen that shows it, but when the customer comes back to the app. */
export const useGetScreenConfiguration = (params: ScreenConfigurationParams, { enabled = true, retry }: Options = {}) =>
  useRestQuery(
    { requestId: RequestIds['screens.configuration'], params, get: getScreenConfiguration },
    { enabled, retry, retryOnMount: false },
  );
