import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { settings } from '@bridge/settings';
import { getSdkEnvironment, ITERABLE_CONFIG, ITERABLE_DATA_REGION } from './config';
import type { IterableInitConfig } from './IterableSDKManager';

const { getBaseUrlFromQueryClient, getBrandFromQueryClient } = AppConfigDataAccess.queries;

/** With it, the SDK shows no message that was read before, or that belongs to a customer who has gone. */
export const buildIterableInitConfig = async (
  userId: string,
  authHandler: () => Promise<string>,
  isCurrent: () => boolean = () => true,
): Promise<IterableInitConfig> => {
  const [baseUrl, brand] = await Promise.all([getBaseUrlFromQueryClient(), getBrandFromQueryClient()]);
  return {
    apiKey: ITERABLE_CONFIG[getSdkEnvironment(baseUrl)].brandApiKeys[brand],
    config: {
      dataRegion: ITERABLE_DATA_REGION,
      pushIntegrationName: settings.pushIntegrations[brand],
      authHandler,
      inAppHandler: (message) => (message?.isRead || !isCurrent() ? 'skip' : 'show'),
    },
    userId,
  };
};
