import type { ApiFailure, ApiResult } from './apiResult';

/** The one error of failed reads. Without a status no reply came. */
export class RequestError extends Error {
  readonly status?: number;
  readonly notFound: boolean;
  readonly errorCode?: string;

  constructor(message: string, failure: Partial<Omit<ApiFailure, 'error'>> = {}) {
    super(message);
    this.name = 'RequestError';
    this.status = failure.status;
    this.notFound = failure.notFound ?? false;
    this.errorCode = failure.errorCode;
  }
}

/**
 * The data of a reply, for fetchers of cached requests: a reply without any is thrown, so that the
 * cached copy stays. `choose` takes what matters out of the data.
 */
export async function dataOf<T, Part = T>(
  request: Promise<ApiResult<T>>,
  choose: (data: T) => Part | undefined = data => data as unknown as Part,
): Promise<Part> {
  const result = await request;
  if (result.error !== undefined) throw new RequestError(result.error, result);
  const part = result.data === undefined ? undefined : choose(result.data);
  if (part === undefined || part === null) throw new RequestError('The reply has no data');
  return part;
}
