import { Brand } from '@bridge/brands';
import { AppConfigDataAccess, ENVIRONMENT } from '@bridge/repositories/appConfig';
import { getWebsites } from './trustedWebOrigins';

/** The website with the pages of the ready-to-eat programmes: the same for every brand that shows them. */
export const useKorvaneWebsite = (): string => {
  const { data: environment = ENVIRONMENT.PRODUCTION } = AppConfigDataAccess.queries.useAppConfigDerivedENV();
  return getWebsites(Brand.korvane)[environment];
};
