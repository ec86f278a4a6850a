export const NATIVE_MODULES_REPOSITORY_QUERY_KEY = 'nativeRepositories';

export const AUTH_QUERY_KEY = 'auth';
export const APP_CONFIG_QUERY_KEY = 'appConfig';
export const PLAN_QUERY_KEY = 'plan';
export const NAVIGATION_BAR_QUERY_KEY = 'navigationBar';
export const NATIVE_NAVIGATION_RESULT_QUERY_KEY = 'nativeNavigation';
export const LOYALTY_BANNER_QUERY_KEY = 'loyaltyBanner';
export const INBOX_SALESFORCE_QUERY_KEY = 'inboxSalesforce';
export const LOYALTY_PROGRAM_STATE_QUERY_KEY = 'loyaltyProgramState';

export const REPOSITORY_KEYS = {
  auth: AUTH_QUERY_KEY,
  appConfig: APP_CONFIG_QUERY_KEY,
  plan: PLAN_QUERY_KEY,
  navigationBar: NAVIGATION_BAR_QUERY_KEY,
  nativeNavigation: NATIVE_NAVIGATION_RESULT_QUERY_KEY,
  loyaltyBanner: LOYALTY_BANNER_QUERY_KEY,
  inboxSalesforce: INBOX_SALESFORCE_QUERY_KEY,
  loyaltyProgramState: LOYALTY_PROGRAM_STATE_QUERY_KEY,
} as const;

export type RepositoryKey = (typeof REPOSITORY_KEYS)[keyof typeof REPOSITORY_KEYS];

export const repositoryQueryKey = (repository: string) => [NATIVE_MODULES_REPOSITORY_QUERY_KEY, repository] as const;
