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

/** A screen whose configuration failed is not asked for again by the next one that shows it. */
export const useGetScreenConfiguration = (params: ScreenConfigurationParams, { enabled = true, retry }: Options = {}) =>
  useRestQuery(
    { requestId: RequestIds['screens.configuration'], params, get: getScreenConfiguration },
    { enabled: ({ state }) => enabled && state.status !== 'error', retry },
  );
