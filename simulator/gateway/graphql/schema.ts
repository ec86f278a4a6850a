/*
 * Loads the GraphQL schema from its file and checks query texts against it. The schema is built
 * once, when first needed, and each distinct text is parsed and validated once; the outcome is
 * reused after that.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema, type DocumentNode, GraphQLError, GraphQLScalarType, parse, validate } from 'graphql';
import { findMonday } from '../weeks';

const createSchema = () => {
  const schema = buildSchema(readFileSync(join(__dirname, '../../../graphql/schema.graphql'), 'utf8'));
  const week = schema.getType('WeekId');
  if (week instanceof GraphQLScalarType) {
    // Runs for week ids that arrive in variables: text counts as a week if findMonday finds its
    // Monday.
    week.parseValue = (value) => {
      if (typeof value === 'string' && findMonday(value)) return value;
      throw new GraphQLError(`Not a week such as 2027-W02: ${JSON.stringify(value)}`);
    };
  }
  return schema;
};

let schema: ReturnType<typeof createSchema> | undefined;

/** Read on the first operation: most tests of the REST half never need it. */
export const getSchema = () => {
  schema ??= createSchema();
  return schema;
};

type Checked = { document: DocumentNode } | { errors: readonly GraphQLError[] };

/**
 * Keyed by the exact text, so different spacing is checked anew. Refusals are kept as well as
 * documents.
 */
const checked = new Map<string, Checked>();

const check = (query: string): Checked => {
  try {
    const document = parse(query);
    const errors = validate(getSchema(), document);
    return errors.length > 0 ? { errors } : { document };
  } catch (error) {
    // A syntax error makes parse throw, whereas validate returns its errors; both end up in the
    // same form.
    return { errors: [error instanceof GraphQLError ? error : new GraphQLError(String(error))] };
  }
};

/** Clients send the same few documents over and over. */
export const checkDocument = (query: string): Checked => {
  const known = checked.get(query) ?? check(query);
  checked.set(query, known);
  return known;
};
