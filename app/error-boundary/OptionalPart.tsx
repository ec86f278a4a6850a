import type { PropsWithChildren } from 'react';
import { ErrorBoundary, type ErrorBoundaryScope } from './ErrorBoundary';

// A function, since the boundary takes a fallback of null for none, and shows the crash screen.
const showNothing = () => null;

interface Props extends Pick<ErrorBoundaryScope, 'attributes'> {
  /** Names the part in traces. */
  name: string;
}

/** For what only accompanies a screen, such as a banner or one card of many: it fails alone, and its place stays empty. */
export const OptionalPart = ({ name, attributes, children }: PropsWithChildren<Props>) => (
  <ErrorBoundary scope={{ moduleName: name, attributes }} fallback={showNothing}>
    {children}
  </ErrorBoundary>
);
