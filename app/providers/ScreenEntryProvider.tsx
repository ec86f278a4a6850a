import { GlobalLoyaltyStateManager } from '@libs/network/data/loyalty/GlobalLoyaltyStateManager';
import type { PropsWithChildren } from 'react';
import { ActingRoot } from '../acting-instance/ActingRoot';
import { DataProvider } from './DataProvider';
import { LookProvider } from './LookProvider';

/** What a screen stands in. */
export const ScreenEntryProvider = ({ children }: PropsWithChildren) => (
  <DataProvider>
    <GlobalLoyaltyStateManager />
    <ActingRoot>
      <LookProvider>{children}</LookProvider>
    </ActingRoot>
  </DataProvider>
);
