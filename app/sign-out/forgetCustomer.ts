import { queryClient } from '@bridge/queryClient';
import { onCustomerGone } from '@bridge/repositories/customerChange';
import { resetRestData } from '@libs/network/data/invalidation';
import { graphQLClient } from '@libs/network/graphql/client';
import { resetCustomerStores } from './onSignOut';

/**
 * Leaves nothing of a customer behind. The caches outlive the roots, which a host may take away at a sign-out. Nothing is
 * asked again: the screens that are mounted start anew.
 */
const forgetCustomer = () => {
  // Its own ways to empty the store do so later, when the next customer may have begun.
  graphQLClient.stop();
  void graphQLClient.cache.reset({ discardWatches: true });
  resetRestData();
  queryClient.getMutationCache().clear();
  resetCustomerStores();
};

onCustomerGone(forgetCustomer);
