const secrets =
  'token|password|secret|api-?key|authori[sz]ation|cookie|username|firstname|lastname|e-?mail|phone|address|postcode|zipcode';
const SECRET_NAME = new RegExp(secrets, 'i');
/** Such a name with a value after it, whatever the text's own notation. */
const SECRET_FIELD = new RegExp(`(${secrets})[\\w-]{0,64}[\\\\"']*\\s*[:=]`, 'i');
/** What stands in place of a secret. */
export const MASK = '[REDACTED]';

/**
 * Secrets by their look, whatever they are called: a token after its scheme, a signed token, even a part of one, an
 * e-mail address. A link may bring a text of any length, so none of these may read on from every place to the end.
 */
const SECRETS_IN_TEXT: [RegExp, string][] = [
  [/\b(Bearer|Basic)\s+[\w.~+/=-]{8,}/gi, `$1 ${MASK}`],
  [/\beyJ[\w-]*(?:\.[\w-]+){0,2}/g, MASK],
  [/[\w.+-]{1,64}(?:@|%40)[\w-]{1,63}(?:\.[\w-]{1,63}){0,4}\.[a-z]{2,}/gi, MASK],
];

export const maskByLook = (text: string): string =>
  SECRETS_IN_TEXT.reduce((masked, [pattern, replacement]) => masked.replace(pattern, replacement), text);

const maskText = (text: string): string => {
  try {
    const parsed: unknown = JSON.parse(text);
    return typeof parsed === 'object' && parsed !== null ? JSON.stringify(mask(parsed)) : maskByLook(text);
  } catch {
    // Broken JSON can't be told apart into names and values: nothing after the first secret is safe to show.
    const start = text.search(SECRET_FIELD);
    return start < 0 ? maskByLook(text) : `${maskByLook(text.slice(0, start))}${MASK}`;
  }
};

const mask = (value: unknown, name = ''): unknown => {
  if (value === null || value === undefined) return value;
  if (SECRET_NAME.test(name)) return MASK;
  if (typeof value === 'string') return maskText(value);
  if (Array.isArray(value)) return value.map((item) => mask(item));
  if (typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, mask(item, key)]));
};

/** A copy of the value that may be logged or shown: credentials and personal data are masked, in nested JSON texts too. */
export const maskSecrets = <T>(value: T): T => mask(value) as T;
