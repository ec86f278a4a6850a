import { MASK, maskByLook, maskSecrets } from '@bridge/maskSecrets';
import type { Attributes, AttributeValue } from '@opentelemetry/api';

const QUERY_PARAMETER = /([?&])([^=&#\s]{1,64})=([^&#\s]+)/g;

/** `maskSecrets` has the only list of secret names. */
const isSecretName = (name: string) => maskSecrets({ [name]: true })[name] !== true;

/** Masks the whole value of a secret name, since the fields of an address, for example, have harmless names. */
const maskMember = (name: string, value: unknown) => {
  if (isSecretName(name)) return MASK;
  return typeof value === 'string' ? maskText(value) : value;
};

const maskJson = (text: string) => {
  if (!/"\s*:/.test(text)) return text;
  try {
    return JSON.stringify(JSON.parse(text, maskMember));
  } catch {
    // The text holds some JSON among other words, or was cut.
    return maskSecrets(text);
  }
};

/** The text without credentials, e-mail addresses and personal data in JSON or in a link's query. */
export const maskText = (text: string) =>
  maskByLook(
    maskJson(text).replace(QUERY_PARAMETER, (all, sign, name) => (isSecretName(name) ? `${sign}${name}=${MASK}` : all)),
  );

const maskValue = (value: AttributeValue | undefined) => {
  if (Array.isArray(value)) return value.map((item) => (typeof item === 'string' ? maskText(item) : item));
  return typeof value === 'string' ? maskText(value) : value;
};

/**
 * What may leave the phone. A dotted name is judged by its last part: "http.request.header.authorization" is a secret,
 * "cookie.name" isn't.
 */
export const maskAttributes = (attributes: Attributes): Attributes =>
  Object.fromEntries(
    Object.entries(attributes).map(([name, value]) => [
      name,
      isSecretName(name.slice(name.lastIndexOf('.') + 1)) ? MASK : (maskValue(value) as AttributeValue),
    ]),
  );
