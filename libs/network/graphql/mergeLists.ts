import { type FieldMergeFunction, isReference } from '@apollo/client';

type StoreRecord = Record<string, unknown>;

const isRecord = (value: unknown): value is StoreRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !isReference(value);

/** Its own id or, for a pairing, that of the product it is about. */
const identify = ({ id, product }: StoreRecord) => id ?? (isReference(product) ? product.__ref : undefined);

const merge = (existing: unknown, incoming: unknown): unknown => {
  if (Array.isArray(incoming) && Array.isArray(existing)) {
    const known = new Map(existing.filter(isRecord).map((item) => [identify(item), item]));
    return incoming.map((item) => {
      const identity = isRecord(item) ? identify(item) : undefined;
      return identity === undefined ? item : merge(known.get(identity), item);
    });
  }
  if (!isRecord(existing) || !isRecord(incoming)) return incoming;
  const merged = { ...existing };
  for (const [field, value] of Object.entries(incoming)) merged[field] = merge(existing[field], value);
  return merged;
};

/**
 * For a list of objects that the cache keeps inside their parent: the new list holds, and its items keep the fields that
 * only an earlier query asked for. A list that is null has failed to load: the old one stays.
 */
export const mergeLists: FieldMergeFunction = (existing, incoming, { existingData }) =>
  incoming === null ? (existingData ?? null) : merge(existing, incoming);
