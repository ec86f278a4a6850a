import { isClientError } from '@libs/network/rest/FetchError';
import { type ScreenConfigurationParams, type ScreenWidget, useGetScreenConfiguration } from './screenConfiguration';

export type ScreenConfigurationResult =
  | { status: 'idle' }
  | { status: 'pending' }
  | { status: 'success'; data: ScreenWidget[] }
  | { status: 'error'; error: Error };

interface Options extends ScreenConfigurationParams {
  enabled?: boolean;
  /** How many failures may go before another attempt. */
  retryCount?: number;
  /** Shown when the server names no widgets, and when it can't be asked. */
  fallbackConfig?: ScreenWidget[];
}

const NO_WIDGETS: ScreenWidget[] = [];

/** The widgets that the server wants on a screen in that week. */
export const useScreenConfiguration = ({
  screenName,
  week,
  enabled = true,
  retryCount = 3,
  fallbackConfig,
}: Options): ScreenConfigurationResult => {
  const { status, data, error, isFetched } = useGetScreenConfiguration(
    { screenName, week },
    { enabled, retry: (earlierFailures, failure) => !isClientError(failure) && earlierFailures <= retryCount },
  );

  if (!enabled) return { status: 'idle' };
  if (status === 'success') {
    return { status, data: data.widgets?.length ? data.widgets : (fallbackConfig ?? NO_WIDGETS) };
  }
  // One that failed is asked for again at each return to the app. Until it is there, the fallback stays.
  if (fallbackConfig && isFetched) {
    if (error) console.debug('Screen configuration error, using fallback config', error);
    return { status: 'success', data: fallbackConfig };
  }
  return status === 'error' ? { status, error } : { status };
};
