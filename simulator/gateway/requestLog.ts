interface RecordedRequest {
  customer?: string;
  method: string;
  path: string;
  query: Record<string, string>;
  /** The name of a GraphQL operation. */
  operation?: string;
  /** Without authorisation and cookies. */
  headers: Record<string, string>;
  /** The JSON that was sent; for a GraphQL operation, its variables. */
  body?: unknown;
}

const LIMIT = 1000;
const SECRET = /authorization|cookie|token/i;

/** What was asked, oldest first. */
export const requests: RecordedRequest[] = [];

export const recordRequest = (request: RecordedRequest) => {
  const headers = Object.fromEntries(Object.entries(request.headers).filter(([name]) => !SECRET.test(name)));
  requests.push({ ...request, headers });
  if (requests.length > LIMIT) requests.shift();
};
