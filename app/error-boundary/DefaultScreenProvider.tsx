import { TracingProvider, type TracingProviderProps } from '@libs/observability/TracingProvider';
import type { ComponentProps } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

interface Props extends TracingProviderProps {
  errorBoundaryProps?: Partial<Omit<ComponentProps<typeof ErrorBoundary>, 'children'>>;
}

/** What every screen stands in: a tracing scope, and within it an error boundary of the same name. */
export const DefaultScreenProvider = ({ errorBoundaryProps, children, ...scope }: Props) => (
  <TracingProvider {...scope}>
    <ErrorBoundary scope={{ moduleName: scope.moduleName }} {...errorBoundaryProps}>
      {children}
    </ErrorBoundary>
  </TracingProvider>
);
