import type { ComponentType, PropsWithChildren } from 'react';
import type { ModuleLinking } from '../links/createModuleLinking';
import { LinkedNavigationContainer } from '../links/LinkedNavigationContainer';
import { RepositoryLoader } from '../repository-gate/RepositoryLoader';
import type { RequiredRepositories } from '../repository-gate/requiredRepositories';
import { Toast } from '../toast/Toast';
import { ScreenEntryProvider } from './entryProviders';

export interface NavigationChainOptions {
  /** Absent: the stack follows no links. */
  linking?: ModuleLinking;
  requiredRepositories?: RequiredRepositories;
  repositoryLoadingFallback?: ComponentType;
}

/** What a stack stands in: a screen's surroundings, links, the host data that it can't do without, and toasts. */
export const NavigationEntryProvider = ({
  children,
  linking,
  requiredRepositories = {},
  repositoryLoadingFallback,
}: PropsWithChildren<NavigationChainOptions>) => {
  const content = (
    <>
      {children}
      <Toast />
    </>
  );
  const isGated = Object.keys(requiredRepositories).length > 0;

  return (
    <ScreenEntryProvider>
      <LinkedNavigationContainer linking={linking}>
        {isGated ? (
          <RepositoryLoader requiredRepositories={requiredRepositories} loadingFallback={repositoryLoadingFallback}>
            {content}
          </RepositoryLoader>
        ) : (
          content
        )}
      </LinkedNavigationContainer>
    </ScreenEntryProvider>
  );
};
