import { AppConfigDataAccess, ENVIRONMENT } from '@bridge/repositories/appConfig';
import { settings } from '@bridge/settings';

/** The website with the pages of the ready-to-eat programmes: the same for every brand that shows them. */
export const useKorvaneWebsite = (): string => {
  const { data: environment } = AppConfigDataAccess.queries.useAppConfigDerivedENV();
  return environment === ENVIRONMENT.STAGING ? settings.programsWebsiteStaging : settings.programsWebsite;
};
