import { AuthDataAccess } from '@bridge/repositories/auth';
import { useQueries } from '@tanstack/react-query';
import type { ComponentType, PropsWithChildren } from 'react';
import { LoadingView } from './LoadingView';
import {
  getEnrichedResults,
  getQueryConfigs,
  type RequiredRepositories,
  throwRepositoryLoadError,
  validateRepositoryKeys,
  validateRequiredProperties,
} from './requiredRepositories';
import { useIsOverdue } from './useIsOverdue';

type Props = PropsWithChildren<{
  requiredRepositories?: RequiredRepositories;
  loadingFallback?: ComponentType;
}>;

const getFailure = (check: () => void): unknown => {
  try {
    check();
    return undefined;
  } catch (error) {
    return error;
  }
};

/** Shows a stack once the host data is there that it can't do without. If some is missing, the crash screen shows. */
export const RepositoryLoader = ({
  requiredRepositories = {},
  loadingFallback: LoadingFallback = LoadingView,
  children,
}: Props) => {
  const { data: isSignedIn } = AuthDataAccess.queries.useIsSignedInState();
  const keys = Object.keys(requiredRepositories);
  validateRepositoryKeys(keys);
  const results = getEnrichedResults(keys, useQueries({ queries: getQueryConfigs(keys) }));

  const isLoading = results.some(({ isFetching, isSuccess, isFetched }) => isFetching || !isSuccess || !isFetched);

  // The host has no plan for a guest, but always a market.
  const relevant = isSignedIn ? results : results.filter(({ repositoryKey }) => repositoryKey === 'appConfig');
  const gap = isLoading ? undefined : getFailure(() => validateRequiredProperties(relevant, requiredRepositories));
  const isOverdue = useIsOverdue(gap !== undefined);

  const failed = results.find(({ isError, error }) => isError && error);
  if (failed) throwRepositoryLoadError(failed.error);
  if (gap && isOverdue) throw gap;
  return isLoading || gap ? <LoadingFallback /> : children;
};
