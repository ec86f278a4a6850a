/*
 * Builds the dashboard's address from the app's environment. As long as the query has no data, the
 * production site is used.
 */
import { AppConfigDataAccess, ENVIRONMENT } from '@bridge/repositories/appConfig';

/** Programmes exist at one brand only. */
const sites = {
  [ENVIRONMENT.PRODUCTION]: 'https://www.korvane.example',
  [ENVIRONMENT.STAGING]: 'https://www-staging.korvane.example',
};

const PATH_PROGRAM_DASHBOARD = '/program-dashboard';

export const useDashboardUrl = () => {
  const { data: environment = ENVIRONMENT.PRODUCTION } = AppConfigDataAccess.queries.useAppConfigDerivedENV();
  return `${sites[environment]}${PATH_PROGRAM_DASHBOARD}`;
};
