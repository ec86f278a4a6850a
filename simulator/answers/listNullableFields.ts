/*
 * Walks an operation's generated document alongside the gateway's schema and collects the path of
 * each selected field whose type allows null. The document says what is asked and under which
 * name, the schema says what may be missing. Fragments are gathered first, so that a spread can be
 * followed wherever its definition stands.
 */
import * as documents from '@graphql';
import {
  type DocumentNode,
  type FragmentDefinitionNode,
  type GraphQLNamedType,
  getNamedType,
  isInterfaceType,
  isNonNullType,
  isObjectType,
  Kind,
  type SelectionSetNode,
} from 'graphql';
import { getSchema } from '../gateway/graphql/schema';

/**
 * An operation without a generated document gives undefined, and the list of fields is then empty.
 */
const getDocument = (operation: string) =>
  (documents as unknown as Record<string, DocumentNode | undefined>)[`${operation}Document`];

/** The fields that the gateway may answer with null in an operation, each as "customer.plans.items". */
export const listNullableFields = (operation: string): string[] => {
  const definitions = getDocument(operation)?.definitions ?? [];
  const fragments = new Map<string, FragmentDefinitionNode>();
  for (const definition of definitions) {
    if (definition.kind === Kind.FRAGMENT_DEFINITION) fragments.set(definition.name.value, definition);
  }
  // A set, because the same field can be reached through several fragments.
  const found = new Set<string>();

  const visit = ({ selections }: SelectionSetNode, type: GraphQLNamedType | undefined, way: string[]) => {
    for (const selection of selections) {
      if (selection.kind !== Kind.FIELD) {
        // A fragment adds no level to the answer, so its fields keep the same path; only the type
        // changes, when the fragment names one.
        const part = selection.kind === Kind.FRAGMENT_SPREAD ? fragments.get(selection.name.value) : selection;
        const condition = part?.typeCondition?.name.value;
        if (part) visit(part.selectionSet, condition ? getSchema().getType(condition) : type, way);
      } else if (isObjectType(type) || isInterfaceType(type)) {
        const field = type.getFields()[selection.name.value];
        if (!field) continue; // __typename
        // The answer carries the alias, so "box: plan" under customer is listed as "customer.box",
        // while the schema is searched for "plan".
        const next = [...way, (selection.alias ?? selection.name).value];
        // Only the outermost type counts: [Item!] may be null and is listed, [Item]! is not, even
        // though its items may be null.
        if (!isNonNullType(field.type)) found.add(next.join('.'));
        // Goes on below non-null fields too, as there may be nullable ones inside; getNamedType
        // takes off the list and non-null wrappers.
        if (selection.selectionSet) visit(selection.selectionSet, getNamedType(field.type), next);
      }
    }
  };

  for (const definition of definitions) {
    if (definition.kind === Kind.OPERATION_DEFINITION) {
      visit(definition.selectionSet, getSchema().getQueryType() ?? undefined, []);
    }
  }
  return [...found];
};
