import type { PropsWithChildren } from 'react';
import { CacheProvider } from './CacheProvider';
import { LookProvider } from './LookProvider';

/** What a view stands in that the host places among its own: without insets and without the loyalty state. */
export const WidgetEntryProvider = ({ children }: PropsWithChildren) => (
  <CacheProvider>
    <LookProvider>{children}</LookProvider>
  </CacheProvider>
);
