import { queryClient } from '@bridge/queryClient';
import { onCustomerGone } from '@bridge/repositories/customerChange';
import { resetRestData } from '@libs/network/data/invalidation';
import { graphQLClient } from '@libs/network/graphql/client';
import { resetCustomerStores } from './onSignOut';

/**
 * Empties everything that keeps a customer's data. It doesn't depend on a mounted root: a host may take them all away at a
 * sign-out, and the caches stay.
 */
const forgetCustomer = () => {
  // Not `clearStore`: it empties the cache a moment later, when the next customer's first answer may be there.
  graphQLClient.stop();
  void graphQLClient.cache.reset({ discardWatches: true });
  resetRestData();
  queryClient.getMutationCache().clear();
  resetCustomerStores();
};

onCustomerGone(forgetCustomer);
