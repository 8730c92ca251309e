import { isAxiosError } from 'axios';

import { sleep } from '@/lib/utils';

export const DEFAULT_RETRIES = 2;
const FIRST_PAUSE_MS = 300;

/** A POST or PATCH may have arrived although its answer was lost; sent again, it could count twice. */
const REPEATABLE = ['GET', 'HEAD', 'PUT', 'DELETE'];

/** A request that timed out has used up the patience of whoever waits for it. */
const GIVEN_UP = ['ECONNABORTED', 'ETIMEDOUT', 'ERR_CANCELED'];

function isTransient(failure: unknown) {
  if (!isAxiosError(failure)) return false;
  if (failure.response) return failure.response.status >= 500;
  return failure.request !== undefined && !GIVEN_UP.includes(failure.code ?? '');
}

export async function withRetries<T>(
  method: string,
  retries: number,
  send: () => Promise<T>,
): Promise<T> {
  const allowed = REPEATABLE.includes(method) ? retries : 0;
  for (let done = 0; ; done += 1) {
    try {
      return await send();
    } catch (failure) {
      if (done >= allowed || !isTransient(failure)) throw failure;
      await sleep(FIRST_PAUSE_MS * 2 ** done);
    }
  }
}
