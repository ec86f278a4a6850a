type Gateway = typeof import('../gateway/gateway');

let isClosed = false;

const aborted = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    const fail = () => reject(signal.reason);
    if (signal.aborted) fail();
    else signal.addEventListener('abort', fail);
  });

/** The tests' network: the gateway in the same process, and nothing else. Loaded with the first request. */
const fetchFromGateway = async (input: string | URL | Request, init?: RequestInit): Promise<Response> => {
  if (isClosed) throw new TypeError('Network request failed');
  const request = new Request(input, init);
  const { gateway } = require('../gateway/gateway') as Gateway;
  const response = await Promise.race([gateway(request), aborted(request.signal)]);
  // Node's own `json()` makes objects of another realm, which React Query can't compare with those of the last answer.
  response.json = async () => JSON.parse(await response.text());
  return response;
};

export const installNetwork = () => {
  globalThis.fetch = fetchFromGateway as typeof fetch;
};

/** Traces leave half a second after what they tell of, when a file's tests may be over. */
export const closeNetwork = () => {
  isClosed = true;
};
