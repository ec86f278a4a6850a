import { type ExecutionResult, execute } from 'graphql';
import { createRoot } from './root';
import { checkDocument, getSchema } from './schema';
import type { Viewer } from './viewer';

export interface Operation {
  query: string;
  operationName?: string;
  variables?: Record<string, unknown>;
}

/** A request that cannot be carried out is refused with 400; what fails on the way leaves a partial answer. */
export const answerOperation = async (
  { query, operationName, variables }: Operation,
  viewer: Viewer,
): Promise<{ status: 200 | 400; result: ExecutionResult }> => {
  const checked = checkDocument(String(query));
  if ('errors' in checked) return { status: 400, result: checked };
  const result = await execute({
    schema: getSchema(),
    document: checked.document,
    rootValue: createRoot(viewer),
    operationName,
    variableValues: variables,
  });
  return { status: result.data === undefined ? 400 : 200, result };
};
