import type { DocumentNode } from 'graphql';
import { sources } from './generated/sources';

let documents: Map<string, DocumentNode> | undefined;

/** The document whose file prints as exactly this text, or an empty record. Nothing is parsed. */
export const gql = (text: string): DocumentNode | Record<string, never> => {
  documents ??= new Map(sources);
  return documents.get(text) ?? {};
};
