/** Milliseconds that one attempt may take, over REST and GraphQL alike. */
export const DEFAULT_REQUEST_TIMEOUT = 8000;

export const isAbortError = (error: unknown): boolean => (error as Error | undefined)?.name === 'AbortError';

/** Sends under a fresh signal, which is the only one that can abort the request. */
export const sendWithTimeout = async <T>(
  send: (signal: AbortSignal) => Promise<T>,
  createError: (milliseconds: number) => Error,
): Promise<T> => {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), DEFAULT_REQUEST_TIMEOUT);
  try {
    return await send(controller.signal);
  } catch (error) {
    throw isAbortError(error) ? createError(DEFAULT_REQUEST_TIMEOUT) : error;
  } finally {
    clearTimeout(timer);
  }
};
