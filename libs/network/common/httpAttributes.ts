import type { Attributes } from '@opentelemetry/api';

const SECRET_HEADERS = new Set(['authorization', 'auth', 'bearer', 'token', 'cookie']);

/** By the whole name or its last part: "Authorization", "X-Auth-Token", "Set-Cookie". */
const isSecretHeader = (name: string) => SECRET_HEADERS.has(name.toLowerCase().split('-').at(-1) ?? '');

export const requestHeaderAttributes = (headers: Record<string, unknown> = {}): Attributes =>
  Object.fromEntries(
    Object.entries(headers)
      .filter((entry): entry is [string, string] => typeof entry[1] === 'string' && !isSecretHeader(entry[0]))
      .map(([name, value]) => [`http.request.header.${name}`, value]),
  );

export const responseAttributes = ({ status, statusText, ok, headers }: Response): Attributes => {
  const attributes: Attributes = {
    'http.response.status_code': status,
    'http.response.status_text': statusText,
    'fetch.ok': ok,
  };
  headers.forEach((value, name) => {
    if (!isSecretHeader(name)) attributes[`http.response.header.${name}`] = value;
  });
  if (status >= 500) attributes['availability-error-type'] = 'backend-service-error';
  return attributes;
};

/** For a request that got no answer. */
export const NO_ANSWER_ATTRIBUTES: Attributes = { 'availability-error-type': 'backend-service-timeout' };
