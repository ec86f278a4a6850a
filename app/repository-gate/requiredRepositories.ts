import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { repositoryQueryKey } from '@bridge/repositories/keys';
import { LoyaltyBannerDataAccess, LoyaltyProgramStateDataAccess } from '@bridge/repositories/loyalty';
import { NavigationBarDataAccess } from '@bridge/repositories/navigationBar';
import { PlanDataAccess } from '@bridge/repositories/plan';
import type { UseQueryResult } from '@tanstack/react-query';

interface RepositoryDataAccess {
  repositoryKey: string;
  fetch: () => Promise<object>;
}

const DATA_ACCESS_OBJECTS = {
  appConfig: AppConfigDataAccess,
  plan: PlanDataAccess,
  navigationBar: NavigationBarDataAccess,
  loyaltyBanner: LoyaltyBannerDataAccess,
  loyaltyProgramState: LoyaltyProgramStateDataAccess,
} satisfies Record<string, RepositoryDataAccess>;

type RequirableKey = keyof typeof DATA_ACCESS_OBJECTS;

/** The repositories that a stack can't do without, each with the properties that its record must hold. */
export type RequiredRepositories = { [Key in RequirableKey]?: readonly string[] };

type EnrichedResult = UseQueryResult<object> & { repositoryKey: string };

const isKnown = (key: string): key is RequirableKey => Object.hasOwn(DATA_ACCESS_OBJECTS, key);

export const validateRepositoryKeys = (keys: readonly string[]) => {
  const unknown = keys.filter((key) => !isKnown(key));
  if (unknown.length === 0) return;
  throw new Error(
    `RepositoryLoader: Unknown repository keys: ${unknown.join(', ')}. Please ensure all keys are defined in DATA_ACCESS_OBJECTS.`,
  );
};

export const createQueryConfig = (dataAccess: RepositoryDataAccess | undefined) => {
  if (!dataAccess) throw new Error('Data access object not found');
  if (!dataAccess.repositoryKey) throw new Error('Data access object is missing repositoryKey');
  return { queryKey: repositoryQueryKey(dataAccess.repositoryKey), queryFn: dataAccess.fetch };
};

export const getQueryConfigs = (keys: readonly string[]) =>
  keys.map((key) => createQueryConfig(isKnown(key) ? DATA_ACCESS_OBJECTS[key] : undefined));

export const getEnrichedResults = (
  keys: readonly string[],
  results: readonly UseQueryResult<object>[],
): EnrichedResult[] =>
  results.map((result, index) => {
    const repositoryKey = keys[index];
    if (!repositoryKey) throw new Error(`getEnrichedResults: Missing repository key at index ${index}`);
    return { ...result, repositoryKey };
  });

export const validateRequiredProperties = (
  results: readonly Pick<EnrichedResult, 'data' | 'repositoryKey'>[],
  requiredRepositories: RequiredRepositories,
) => {
  for (const { data, repositoryKey } of results) {
    if (!data) throw new Error(`RepositoryLoader: Data for repository '${repositoryKey}' is missing.`);
    const required = requiredRepositories[repositoryKey as RequirableKey] ?? [];
    const missing = required.filter((property) => !(property in data));
    if (missing.length > 0) {
      throw new Error(`RepositoryLoader: Missing required properties [${missing.join(', ')}] in '${repositoryKey}'.`);
    }
  }
};

export const throwRepositoryLoadError = (cause: unknown): never => {
  const reason = cause instanceof Error ? cause : new Error('Unknown error');
  const error = new Error(`Failed to load essential data: ${reason.message}`, { cause: reason });
  error.name = 'RepositoryLoadError';
  throw error;
};
