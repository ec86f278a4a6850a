import { queryClient } from '@bridge/queryClient';
import { ApolloProviderWrapper } from '@libs/network/graphql/ApolloProviderWrapper';
import { QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
// Empties the caches when the customer changes, also while no root is mounted.
import '../sign-out/forgetCustomer';
import { WebCacheCleaner } from '../web-view/WebCacheCleaner';

/** The caches that all mounted roots share, emptied when the customer signs out. */
export const DataProvider = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <ApolloProviderWrapper>
      <WebCacheCleaner />
      {children}
    </ApolloProviderWrapper>
  </QueryClientProvider>
);
