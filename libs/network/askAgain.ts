import { queryClient } from '@bridge/queryClient';
import { onCustomerArrived } from '@bridge/repositories/customerChange';
import { onMarketChange } from '@bridge/repositories/marketChange';
import { isRestQuery } from './data/resetRestData';
import { graphQLClient } from './graphql/client';

// Each query keeps its own failure; there is nobody here to tell it to.
const ignore = () => undefined;

// What a guest was refused may well be there for the customer.
onCustomerArrived(() => {
  const hasFailed = (query: Parameters<typeof isRestQuery>[0]) => isRestQuery(query) && query.state.status === 'error';
  queryClient.resetQueries({ predicate: hasFailed }).catch(ignore);
  for (const query of graphQLClient.getObservableQueries()) {
    if (query.getCurrentResult().error) query.refetch().catch(ignore);
  }
});

// Market and language are part of the keys of REST data, but not of the GraphQL cache.
onMarketChange(() => void graphQLClient.resetStore().catch(ignore));
