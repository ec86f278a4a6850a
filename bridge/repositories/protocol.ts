import { AUTH_QUERY_KEY, PLAN_QUERY_KEY } from './keys';

export const QueryEvents = { getRepository: 'getRepository', startListening: 'startListening' } as const;

/** A "setRepository" event: the repository's key, and the whole record as JSON text. */
export interface SetRepositoryPayload {
  repository: string;
  data: string;
}

export const parseSetRepositoryPayload = (event: unknown): SetRepositoryPayload | undefined => {
  if (typeof event !== 'object' || event === null) return undefined;
  const { repository, data } = event as Partial<SetRepositoryPayload>;
  return typeof repository === 'string' && typeof data === 'string' ? { repository, data } : undefined;
};

/** A host may say so that nobody is signed in, or has a plan. */
const MAY_BE_NULL: readonly string[] = [AUTH_QUERY_KEY, PLAN_QUERY_KEY];

/** Every repository is a record. A parser's own message would quote the text that it stumbled over, tokens included. */
export const parseRecord = ({ repository, data }: SetRepositoryPayload): object => {
  let record: unknown;
  try {
    record = JSON.parse(data);
  } catch {
    throw new Error('The record is not JSON');
  }
  if (record === null && MAY_BE_NULL.includes(repository)) return {};
  if (typeof record !== 'object' || record === null) throw new Error('The record is not an object');
  return record;
};
