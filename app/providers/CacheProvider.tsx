import { queryClient } from '@bridge/queryClient';
import { useCustomerKey } from '@bridge/repositories/customerChange';
import { ApolloProviderWrapper } from '@libs/network/graphql/ApolloProviderWrapper';
import { QueryClientProvider } from '@tanstack/react-query';
import { Fragment, type PropsWithChildren } from 'react';
// Loaded for what they do by themselves, also while no root is mounted.
import '../sign-out/forgetCustomer';
import '@libs/network/askAgain';
import { WebCacheCleaner } from '../web-view/WebCacheCleaner';

/** The caches that all mounted roots share. When the customer goes they are emptied, and the screens start anew. */
export const CacheProvider = ({ children }: PropsWithChildren) => {
  const customerKey = useCustomerKey();
  return (
    <QueryClientProvider client={queryClient}>
      <ApolloProviderWrapper>
        <WebCacheCleaner />
        <Fragment key={customerKey}>{children}</Fragment>
      </ApolloProviderWrapper>
    </QueryClientProvider>
  );
};
