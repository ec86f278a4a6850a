import { ApolloClient, ApolloLink, type DocumentNode } from '@apollo/client';
import { print } from '@apollo/client/utilities';
import { answerTimesLink } from './answerTimes';
import { createCache } from './cache';
import { customerLink } from './customerLink';
import { errorLink } from './errorLink';
import { apolloHeadersLink, authLink, endpointLink, localeLink, requestIdLink, userAgentLink } from './headerLinks';
import { httpLink } from './httpLink';
import { findSentQuery, keepProductListsWhole, productListsLink } from './productLists';
import { tracingLink } from './tracingLink';

/** Results are typed by the default error policy: data may be partial and come with errors. */
declare module '@apollo/client' {
  namespace ApolloClient {
    namespace DeclareDefaultOptions {
      interface WatchQuery {
        errorPolicy: 'all';
      }
    }
  }
}

/** The one GraphQL client of every mounted root. */
export const graphQLClient = new ApolloClient({
  cache: createCache(),
  documentTransform: keepProductListsWhole,
  link: ApolloLink.from([
    customerLink,
    answerTimesLink,
    productListsLink,
    apolloHeadersLink,
    userAgentLink,
    localeLink,
    requestIdLink,
    authLink,
    endpointLink,
    tracingLink,
    errorLink,
    httpLink,
  ]),
  // A browser extension that nobody needs here; looking for it fails where there is no browser.
  devtools: { enabled: false },
  defaultOptions: {
    watchQuery: { errorPolicy: 'all', fetchPolicy: 'cache-first', refetchWritePolicy: 'overwrite' },
  },
});

/**
 * Writes a query that is sent soon, which takes a phone long the first time: best while it waits for something else. The
 * client remembers what it has written.
 */
export const prepareQuery = (query: DocumentNode) => {
  graphQLClient.watchQuery({ query });
  const sent = findSentQuery(query);
  if (sent) print(sent);
};
