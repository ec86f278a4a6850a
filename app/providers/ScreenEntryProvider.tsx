import { GlobalLoyaltyStateManager } from '@libs/network/data/loyalty/GlobalLoyaltyStateManager';
import type { PropsWithChildren } from 'react';
import { ActingRoot } from '../acting-instance/ActingRoot';
import { CacheProvider } from './CacheProvider';
import { LookProvider } from './LookProvider';

/** What a screen stands in. */
export const ScreenEntryProvider = ({ children }: PropsWithChildren) => (
  <CacheProvider>
    <GlobalLoyaltyStateManager />
    <ActingRoot>
      <LookProvider>{children}</LookProvider>
    </ActingRoot>
  </CacheProvider>
);
