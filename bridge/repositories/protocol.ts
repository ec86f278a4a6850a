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

/** With null in place of these records, a host says that nobody is signed in, or that there is no plan. */
const MAY_BE_NULL: readonly string[] = [AUTH_QUERY_KEY, PLAN_QUERY_KEY];

/** Every repository is a record. The parser's own message isn't passed on: it quotes the text, tokens included. */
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
