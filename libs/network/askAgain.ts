import { onForeground } from '@bridge/onForeground';
import { queryClient } from '@bridge/queryClient';
import { onCustomerArrived } from '@bridge/repositories/customerChange';
import { DeliveriesDataAccess, onHostTabChange, onReloadSubscriptions } from '@bridge/repositories/hostSignals';
import { onMarketChange } from '@bridge/repositories/marketChange';
import { focusManager } from '@tanstack/react-query';
import { renewDeliveries } from './data/renewPrices';
import { isRestQuery } from './data/resetRestData';
import { graphQLClient } from './graphql/client';

// Each query keeps its own failure; there is nobody here to tell it to.
const ignore = () => undefined;

/** Some queries drop their errors, and are left with nothing. */
const refetchFailedQueries = () => {
  for (const query of graphQLClient.getObservableQueries()) {
    const { data, error, loading } = query.getCurrentResult();
    const hasFailed = !loading && (error || data === undefined);
    if (hasFailed && query.options.fetchPolicy !== 'cache-only') query.refetch().catch(ignore);
  }
};

/** Customers come back from other apps and from the host's own screens. */
const onReturn = (callback: () => void) => {
  const stop = onForeground(callback);
  const subscription = onHostTabChange(callback);
  return () => {
    stop();
    subscription.remove();
  };
};

onReturn(refetchFailedQueries);
// Only browsers tell this cache by themselves. It asks for what has failed or was invalidated, once the screens have asked for what
// they renew at each return: the other way round, they would ask a second time.
focusManager.setEventListener((refetch) => onReturn(() => setTimeout(refetch)));

// What a guest was refused may well be there for the customer.
onCustomerArrived(() => {
  const hasFailed = (query: Parameters<typeof isRestQuery>[0]) => isRestQuery(query) && query.state.status === 'error';
  queryClient.resetQueries({ predicate: hasFailed }).catch(ignore);
  refetchFailedQueries();
});

// A plan or the account was changed in the host's own screens: any record may be another one now.
const renewRecords = () => void queryClient.invalidateQueries({ predicate: isRestQuery });
onReloadSubscriptions(renewRecords);
DeliveriesDataAccess.events.onDeliveriesUpdated((update) => {
  if (/^account_?settings_?updated$/i.test(update?.action)) renewRecords();
  else void renewDeliveries();
});

// Market and language are part of the keys of REST data, but not of the GraphQL cache.
onMarketChange(() => void graphQLClient.resetStore().catch(ignore));
