import type { Attributes } from '@opentelemetry/api';

const REQUEST_ID = 'X-Request-Id';

/** The one header by which a request is found again in the gateway's own log. */
export const requestHeaderAttributes = (headers: Record<string, unknown> = {}): Attributes => {
  const id = headers[REQUEST_ID];
  return typeof id === 'string' ? { [`http.request.header.${REQUEST_ID}`]: id } : {};
};

export const responseAttributes = ({ status, statusText, ok }: Response): Attributes => {
  const attributes: Attributes = {
    'http.response.status_code': status,
    'http.response.status_text': statusText,
    'fetch.ok': ok,
  };
  if (status >= 500) attributes['availability-error-type'] = 'backend-service-error';
  return attributes;
};

/** For a request that got no answer. */
export const NO_ANSWER_ATTRIBUTES: Attributes = { 'availability-error-type': 'backend-service-timeout' };
