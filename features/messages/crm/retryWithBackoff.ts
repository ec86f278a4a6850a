import { onCustomerGone, watchCustomer } from '@bridge/repositories/customerChange';
import { CustomerGoneError } from '@libs/network/common/CustomerGoneError';
import { isClientError } from '@libs/network/rest/FetchError';

interface Options {
  maxAttempts?: number;
  baseDelayMs?: number;
  operationName: string;
}

/** Also ends when the customer signs out. */
const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stop();
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const stop = onCustomerGone(end);
  });

/**
 * Repeats an operation that fails, and doubles the wait each time; the defaults add up to two and a half minutes. It
 * isn't repeated after a status from 400 to 499, nor once the customer has gone.
 */
export const retryWithBackoff = async <Result>(
  operation: () => Promise<Result>,
  { maxAttempts = 10, baseDelayMs = 300, operationName }: Options,
): Promise<Result> => {
  const hasCustomerGone = watchCustomer();
  const stopForNext = () => {
    if (hasCustomerGone()) throw new CustomerGoneError();
  };

  for (let attempt = 1; ; attempt++) {
    try {
      const result = await operation();
      stopForNext();
      return result;
    } catch (error) {
      stopForNext();
      if (isClientError(error)) {
        console.warn(`[CRM] Failed to ${operationName} (client error ${error.status}). Not retrying.`);
        throw error;
      }
      if (attempt >= maxAttempts) throw error;
      console.warn(`[CRM] Failed to ${operationName} (attempt ${attempt}). Retrying...`);
    }
    await wait(baseDelayMs * 2 ** (attempt - 1));
    stopForNext();
  }
};
