import { logError } from '@/core/logging';
import { promiseTimeout } from '@/lib/utils';

/** For optional services: a failure, or a reply that takes too long, gives the fallback. */
export const answerOr = <T, F>(
  fallback: F,
  answer: Promise<T>,
  label: string,
  message = `No answer to ${label}`,
): Promise<T | F> => {
  const logged = answer.catch(error => {
    logError(error, message);
    return fallback;
  });
  return promiseTimeout(logged, fallback, label);
};
