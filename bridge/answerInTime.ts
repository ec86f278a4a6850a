import { ANSWER_TIMEOUT } from './repositories/fetchRepository';

/**
 * For what a screen waits for: a host that stays silent counts as one that has nothing. An answer that comes after all
 * is handed over separately.
 */
export const answerInTime = <Answer>(request: Promise<Answer>, takeLate?: (answer: Answer) => void) =>
  new Promise<Answer | undefined>((resolve, reject) => {
    let isLate = false;
    const timer = setTimeout(() => {
      isLate = true;
      resolve(undefined);
    }, ANSWER_TIMEOUT);
    request
      .then((answer) => (isLate ? takeLate?.(answer) : resolve(answer)), reject)
      .finally(() => clearTimeout(timer));
  });
