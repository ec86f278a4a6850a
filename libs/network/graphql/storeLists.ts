import { ApolloLink, DocumentTransform } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { type DocumentNode, visit } from 'graphql';
import { keepWhole } from './keepWhole';

const queries = new Set(['GetStoreInitialData', 'GetStoreProducts']);
const sentQueries = new Map<string, DocumentNode>();

const getName = (document: DocumentNode) => getMainDefinition(document).name?.value ?? '';

/**
 * The cache takes answers apart into their objects, so that a change shows on every screen. For a hundred products that
 * holds up a phone for half a second, and nothing changes the store's lists but their next answer: each is one value.
 */
export const keepStoreListsWhole = DocumentTransform.split(
  (document) => queries.has(getName(document)),
  new DocumentTransform((document) => {
    const name = getName(document);
    sentQueries.set(name, document);
    return visit(document, {
      Field: (field) => (field.name.value === 'products' ? keepWhole(field, name) : undefined),
    });
  }),
);

/** The gateway is asked for what the cache doesn't look into. */
export const storeListsLink = new ApolloLink((operation, forward) => {
  operation.query = sentQueries.get(operation.operationName ?? '') ?? operation.query;
  return forward(operation);
});
