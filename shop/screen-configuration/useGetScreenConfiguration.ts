import { RequestIds } from '@libs/network/data/requestIds';
import { type RestQueryOptions, useRestQuery } from '@libs/network/data/useRestQuery';
import {
  getScreenConfiguration,
  type ScreenConfigurationParams,
  type ScreenConfigurationResponse,
} from './getScreenConfiguration';

interface Options extends Pick<RestQueryOptions<ScreenConfigurationResponse>, 'retry'> {
  enabled?: boolean;
}

/** One that failed isn't asked for again by the next screen that shows it, but when the customer comes back to the app. */
export const useGetScreenConfiguration = (params: ScreenConfigurationParams, { enabled = true, retry }: Options = {}) =>
  useRestQuery(
    { requestId: RequestIds['screens.configuration'], params, get: getScreenConfiguration },
    { enabled, retry, retryOnMount: false },
  );
