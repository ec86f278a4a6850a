import { GlobalLoyaltyStateManager } from '@libs/network/data/loyalty/GlobalLoyaltyStateManager';
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DataProvider } from './DataProvider';
import { LookProvider } from './LookProvider';

/** What a screen stands in. */
export const ScreenEntryProvider = ({ children }: PropsWithChildren) => (
  <DataProvider>
    <GlobalLoyaltyStateManager />
    <SafeAreaProvider>
      <LookProvider>{children}</LookProvider>
    </SafeAreaProvider>
  </DataProvider>
);
