import { ANSWER_TIMEOUT } from './repositories/fetchRepository';

/**
 * For a request that a screen waits for. A host that stays silent for 2 seconds counts as one that has nothing; if it answers
 * after all, `takeLate` gets the answer.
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
