import { Brand } from '@bridge/brands';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { getTrackingEnvironment, ITERABLE_API_URL, ITERABLE_CONFIG, ITERABLE_DATA_REGION } from './config';

/** The address and the key for events that go straight to the vendor's API. */
export const useIterableConfig = () => {
  const { data: appConfig } = AppConfigDataAccess.queries.useAppConfigState();
  const brand = appConfig?.brand ?? Brand.tovalo;
  const environment = getTrackingEnvironment(appConfig?.baseUrl);
  return {
    apiKey: ITERABLE_CONFIG[environment].brandApiKeys[brand],
    environment,
    brand,
    url: ITERABLE_API_URL,
    dataRegion: ITERABLE_DATA_REGION,
  };
};
