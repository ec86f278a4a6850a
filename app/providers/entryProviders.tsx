import { AppWithTranslation } from '@libs/i18n/AppWithTranslation';
import { GlobalLoyaltyStateManager } from '@libs/network/data/loyalty/GlobalLoyaltyStateManager';
import type { PropsWithChildren } from 'react';
import { ActingRoot } from '../acting-instance/useIsActing';
import { ErrorBoundary } from '../error-boundary/ErrorBoundary';
import { CacheProvider } from './CacheProvider';
import { VantileProvider } from './VantileProvider';

/** The boundary stands below the texts and the theme: its crash screen needs both. */
const LookProvider = ({ children }: PropsWithChildren) => (
  <AppWithTranslation>
    <VantileProvider>
      <ErrorBoundary scope={{ moduleName: 'App' }}>{children}</ErrorBoundary>
    </VantileProvider>
  </AppWithTranslation>
);

/** What a screen stands in. */
export const ScreenEntryProvider = ({ children }: PropsWithChildren) => (
  <CacheProvider>
    <GlobalLoyaltyStateManager />
    <ActingRoot>
      <LookProvider>{children}</LookProvider>
    </ActingRoot>
  </CacheProvider>
);

/** What a view stands in that the host places among its own. */
export const WidgetEntryProvider = ({ children }: PropsWithChildren) => (
  <CacheProvider>
    <LookProvider>{children}</LookProvider>
  </CacheProvider>
);
