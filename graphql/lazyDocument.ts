import type { TypedDocumentNode } from '@apollo/client';
import type { DefinitionNode } from 'graphql';

/** Puts off building a definition until a document that carries it is read, and builds it once for all of them. */
export const definition = (build: () => unknown) => {
  let built: DefinitionNode | undefined;
  return () => {
    built ??= build() as DefinitionNode;
    return built;
  };
};

/** A parsed document that costs next to nothing until it is read: a screen pays for the documents that it sends. */
export const document = <Result, Variables = Record<string, never>>(definitions: (() => DefinitionNode)[]) =>
  ({
    kind: 'Document',
    get definitions() {
      const value = definitions.map((get) => get());
      // Transforms copy a document with its property descriptors and write to the copy, which a getter would refuse.
      Object.defineProperty(this, 'definitions', { value, configurable: true, enumerable: true, writable: true });
      return value;
    },
  }) as TypedDocumentNode<Result, Variables>;
