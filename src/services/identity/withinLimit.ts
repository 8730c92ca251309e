import { sleep } from '@/lib/utils';

/** A service that doesn't answer in time counts as one that can't be reached. */
export const withinLimit = <T>(answer: Promise<T>, ms: number): Promise<T> =>
  Promise.race([
    answer,
    sleep(ms).then(() => {
      const failure = new Error(`No answer within ${ms} ms`);
      throw Object.assign(failure, { code: 'auth/network-request-failed' });
    }),
  ]);
