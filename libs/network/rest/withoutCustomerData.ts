/** Names under which a request tells the market or the week. Under any other name it may tell who the customer is. */
const HARMLESS_NAMES = new Set([
  'country',
  'systemCountry',
  'locale',
  'brand',
  'regionCode',
  'week',
  'weekId',
  'qvWeek',
  'rangeStart',
  'rangeEnd',
]);

const REDACTED = '[REDACTED]';

const redact = (value: unknown, name = ''): unknown => {
  if (Array.isArray(value)) return value.map((item) => redact(item, name));
  if (typeof value === 'object' && value !== null) return redactValues(value);
  const isHarmless = value === null || value === undefined || typeof value === 'boolean' || HARMLESS_NAMES.has(name);
  return isHarmless ? value : REDACTED;
};

const redactValues = (record: object) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, redact(value, name)]));

/** A request's query as logs and spans may show it. */
export const queryWithoutCustomerData = <Query extends object>(query: Query) => redactValues(query) as Query;

/** A request's key as logs and spans may show it. */
export const keyWithoutCustomerData = (queryKey: unknown): unknown =>
  Array.isArray(queryKey) ? [queryKey[0], ...queryKey.slice(1).map((part) => redact(part))] : redact(queryKey);
