import { ApolloClient, ApolloLink, DocumentTransform, InMemoryCache } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { type FieldNode, Kind, type SelectionNode } from 'graphql';
import { asapScheduler, scheduled } from 'rxjs';
import { getFixedAnswers } from './fixedAnswers';

/**
 * Fixtures have no type names, so no typed fragment would find its fields in the cache, and they use an id for several
 * things. Each answer is therefore one value to the cache, under a name that no other operation shares.
 */
const keepAnswersWhole = new DocumentTransform((document) => {
  const operation = getMainDefinition(document);
  const keepWhole = (selection: SelectionNode): SelectionNode => {
    if (selection.kind !== Kind.FIELD) return selection;
    const { name, alias = name, selectionSet: _, ...field }: FieldNode = selection;
    return { ...field, alias, name: { ...name, value: `${operation.name?.value}_${name.value}` } };
  };
  const selections = operation.selectionSet.selections.map(keepWhole);
  return { ...document, definitions: [{ ...operation, selectionSet: { ...operation.selectionSet, selections } }] };
});

/** Answers each operation by its name, whatever its variables and as often as it is asked. */
export const createFixedClient = (testName?: string) => {
  const answers = getFixedAnswers(testName);
  return new ApolloClient({
    cache: new InMemoryCache(),
    documentTransform: keepAnswersWhole,
    link: new ApolloLink(({ operationName = '' }) => {
      const answer = answers[operationName] ?? { errors: [{ message: `No fixed answer for ${operationName}` }] };
      return scheduled([answer], asapScheduler);
    }),
    devtools: { enabled: false },
    defaultOptions: { watchQuery: { errorPolicy: 'all' } },
  });
};
