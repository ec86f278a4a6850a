import { AppWithTranslation } from '@libs/i18n/AppWithTranslation';
import type { PropsWithChildren } from 'react';
import { ErrorBoundary } from '../error-boundary/ErrorBoundary';
import { VantileProvider } from './VantileProvider';

/** Texts and theme, and below them the boundary whose crash screen needs both. */
export const LookProvider = ({ children }: PropsWithChildren) => (
  <AppWithTranslation>
    <VantileProvider>
      <ErrorBoundary scope={{ moduleName: 'App' }}>{children}</ErrorBoundary>
    </VantileProvider>
  </AppWithTranslation>
);
