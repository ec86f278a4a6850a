import { ApolloLink, DocumentTransform } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import type { ProductFavoriteFragment } from '@graphql/generated/types';
import { type DocumentNode, visit } from 'graphql';
import { tap } from 'rxjs';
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

interface List {
  edges?: { node?: { product?: { userFavorite?: ProductFavoriteFragment | null } } }[];
}

const findLists = (value: unknown): List[] => {
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([field, child]) =>
    field === 'products' ? ((child as List | null) ?? []) : findLists(child),
  );
};

/** Hearts follow the cache's marks. Where it has one of a listed product, the list knows better. */
const renewMarks = ({ client: { cache } }: ApolloLink.Operation, data: unknown) => {
  for (const { node } of findLists(data).flatMap(({ edges = [] }) => edges)) {
    const mark = node?.product?.userFavorite;
    if (!mark) continue;
    const fields = { isFavorite: () => mark.isFavorite };
    cache.modify({ id: cache.identify({ ...mark }), fields, broadcast: false });
  }
};

/** The gateway is asked for what the cache doesn't look into. */
export const storeListsLink = new ApolloLink((operation, forward) => {
  const query = sentQueries.get(operation.operationName ?? '');
  if (!query) return forward(operation);
  operation.query = query;
  return forward(operation).pipe(tap(({ data }) => renewMarks(operation, data)));
});
