import { AuthDataAccess } from '@bridge/repositories/auth';
import { resetRestData } from '@libs/network/data/resetRestData';
import { graphQLClient } from '@libs/network/graphql/client';
import { useEffect, useRef } from 'react';
import { resetCustomerStores } from './onSignOut';

/** Leaves nothing of a customer behind who signs out. Every mounted root has one; a second reset finds nothing. */
export const QueryCacheManager = () => {
  const { data: isSignedIn } = AuthDataAccess.queries.useIsSignedInState();
  const wasSignedIn = useRef(isSignedIn);

  useEffect(() => {
    if (wasSignedIn.current && !isSignedIn) {
      // Also stops what is still on its way for that customer. Screens that ask again report their own failures.
      graphQLClient.resetStore().catch(() => undefined);
      void resetRestData();
      resetCustomerStores();
    }
    wasSignedIn.current = isSignedIn;
  }, [isSignedIn]);

  return null;
};
