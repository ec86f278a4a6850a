/*
 * Runs one GraphQL operation and pairs its result with an HTTP status. The query text is parsed
 * and validated first; only a checked document is executed, over a root value built for the
 * viewer. A fault can replace the default field resolver so that named fields come back empty or
 * fail.
 */
import { defaultFieldResolver, type ExecutionResult, execute, GraphQLError, type GraphQLFieldResolver } from 'graphql';
import type { Fault } from '../faults';
import { createRoot } from './root';
import { checkDocument, getSchema } from './schema';
import type { Viewer } from './viewer';

export interface Operation {
  query: string;
  operationName?: string;
  variables?: Record<string, unknown>;
}

type Resolve = GraphQLFieldResolver<unknown, unknown>;
type Path = Parameters<Resolve>[3]['path'];

/**
 * List indexes are left out, so one name covers the field in each element: customer, plans, 0, id
 * becomes "customer.plans.id".
 */
const nameWay = ({ prev, key }: Path): string => {
  if (typeof key === 'number') return prev ? nameWay(prev) : '';
  return prev ? `${nameWay(prev)}.${key}` : key;
};

const leaveOut = ({ emptyFields, graphqlError }: Fault): Resolve | undefined => {
  // With undefined, graphql-js falls back to its own default resolver.
  if (!emptyFields) return undefined;
  const ways = new Set(emptyFields);
  return (source, args, context, info) => {
    if (!ways.has(nameWay(info.path))) return defaultFieldResolver(source, args, context, info);
    if (graphqlError) throw new GraphQLError(graphqlError);
    // For a non-null field graphql-js turns this null into an error and empties the nearest
    // nullable parent.
    return null;
  };
};

/** A request that cannot be carried out is refused with 400; what fails on the way leaves a partial answer. */
export const answerOperation = async (
  { query, operationName, variables }: Operation,
  viewer: Viewer,
  fault: Fault = {},
): Promise<{ status: 200 | 400; result: ExecutionResult }> => {
  const checked = checkDocument(String(query));
  if ('errors' in checked) return { status: 400, result: checked };
  const result = await execute({
    schema: getSchema(),
    document: checked.document,
    rootValue: createRoot(viewer),
    operationName,
    variableValues: variables,
    fieldResolver: leaveOut(fault),
  });
  // Data stays undefined when execution could not start, as with an unknown operation name or
  // unfit variables. A field that fails later leaves data set, even if to null, and so gives 200.
  return { status: result.data === undefined ? 400 : 200, result };
};
