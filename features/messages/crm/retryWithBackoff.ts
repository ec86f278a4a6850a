import { onCustomerGone, watchCustomer } from '@bridge/repositories/customerChange';
import { CustomerGoneError } from '@libs/network/common/CustomerGoneError';
import { isClientError } from '@libs/network/rest/FetchError';

interface Options {
  maxAttempts?: number;
  baseDelayMs?: number;
  operationName: string;
}

/** Ends early when the customer goes: nobody waits any more. */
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
 * Repeats what failed, each time after twice the wait; with the defaults for two and a half minutes. A refusal is final,
 * and a customer's request never goes out, or answers, on behalf of the next one.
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
