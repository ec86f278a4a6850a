const secrets =
  'token|password|secret|api-?key|authori[sz]ation|cookie|username|firstname|lastname|e-?mail|phone|address|postcode|zipcode';
const SECRET_NAME = new RegExp(secrets, 'i');
/** Such a name and what separates it from its value, in any notation: `token=`, `"token":`, `\\"token\\":`. */
const SECRET_FIELD = new RegExp(`(${secrets})[\\w-]{0,64}[\\\\"']*\\s*[:=]`, 'i');
/** What stands in place of a secret. */
export const MASK = '[REDACTED]';

/**
 * Secrets that are recognised without their name: a token after "Bearer", a signed token or a part of one, an e-mail address.
 * Repetitions are limited, since a link may bring a text of any length, and matching must stay fast.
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
    // In broken JSON nobody knows where a value ends, so everything after the first secret's name is masked.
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
