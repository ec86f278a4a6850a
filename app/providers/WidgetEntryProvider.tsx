import type { PropsWithChildren } from 'react';
import { DataProvider } from './DataProvider';
import { LookProvider } from './LookProvider';

/** What a view stands in that the host places among its own: without insets and without the loyalty state. */
export const WidgetEntryProvider = ({ children }: PropsWithChildren) => (
  <DataProvider>
    <LookProvider>{children}</LookProvider>
  </DataProvider>
);
