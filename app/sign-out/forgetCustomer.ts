import { onCustomerGone } from '@bridge/repositories/customerChange';
import { resetRestData } from '@libs/network/data/resetRestData';
import { graphQLClient } from '@libs/network/graphql/client';
import { resetCustomerStores } from './onSignOut';

/** Leaves nothing of a customer behind. The caches outlive the roots, which a host may take away at a sign-out. */
const forgetCustomer = () => {
  // Also stops what is still on its way for that customer. Screens that ask again report their own failures.
  graphQLClient.resetStore().catch(() => undefined);
  void resetRestData();
  resetCustomerStores();
};

// By then React has taken away the screens that are for customers only: they would ask for their data again.
onCustomerGone(() => void setTimeout(forgetCustomer, 10));
