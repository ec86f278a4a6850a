// The one way to documents, enumerations and the types of answers. They are generated: after a change of a .graphql file,
// run `node tools/graphql/generate.mjs`.
export * from './generated/documents';
export * from './generated/types';
export { gql } from './gql';
