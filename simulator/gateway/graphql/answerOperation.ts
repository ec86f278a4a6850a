import { defaultFieldResolver, type ExecutionResult, execute, GraphQLError, type GraphQLFieldResolver } from 'graphql';
import { createRoot } from './root';
import { checkDocument, getSchema } from './schema';
import type { Viewer } from './viewer';

export interface Operation {
  query: string;
  operationName?: string;
  variables?: Record<string, unknown>;
}

const failAt =
  (field: string): GraphQLFieldResolver<unknown, unknown> =>
  (source, args, context, info) => {
    if (`${info.parentType.name}.${info.fieldName}` === field) throw new GraphQLError(`Simulated failure of ${field}`);
    return defaultFieldResolver(source, args, context, info);
  };

/** A request that cannot be carried out is refused with 400; what fails on the way leaves a partial answer. */
export const answerOperation = async (
  { query, operationName, variables }: Operation,
  viewer: Viewer,
  failedField?: string,
): Promise<{ status: 200 | 400; result: ExecutionResult }> => {
  const checked = checkDocument(String(query));
  if ('errors' in checked) return { status: 400, result: checked };
  const result = await execute({
    schema: getSchema(),
    document: checked.document,
    rootValue: createRoot(viewer),
    operationName,
    variableValues: variables,
    fieldResolver: failedField ? failAt(failedField) : undefined,
  });
  return { status: result.data === undefined ? 400 : 200, result };
};
