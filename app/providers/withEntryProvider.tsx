import type { ComponentType } from 'react';
import { WidgetEntryProvider } from './entryProviders';
import { type NavigationChainOptions, NavigationEntryProvider } from './NavigationEntryProvider';

// biome-ignore lint/suspicious/noExplicitAny: the host decides the properties; each root states its own.
type Root = ComponentType<any>;

const getName = (Component: Root) => Component.displayName ?? (Component.name || 'Component');

/** A stack that the host can mount; the host's properties reach it unchanged. */
export const withNavigationEntryProvider = <Props extends object>(
  Component: ComponentType<Props>,
  linking?: NavigationChainOptions['linking'],
  requiredRepositories?: NavigationChainOptions['requiredRepositories'],
  repositoryLoadingFallback?: NavigationChainOptions['repositoryLoadingFallback'],
) => {
  const Stack = (props: Props) => (
    <NavigationEntryProvider
      linking={linking}
      requiredRepositories={requiredRepositories}
      repositoryLoadingFallback={repositoryLoadingFallback}
    >
      <Component {...props} />
    </NavigationEntryProvider>
  );
  Stack.displayName = `withNavigationEntryProvider(${getName(Component)})`;
  return Stack;
};

/** A view that the host can mount among its own. */
export const withWidgetEntryProvider = <Props extends object>(Component: ComponentType<Props>) => {
  const View = (props: Props) => (
    <WidgetEntryProvider>
      <Component {...props} />
    </WidgetEntryProvider>
  );
  View.displayName = `withWidgetEntryProvider(${getName(Component)})`;
  return View;
};
