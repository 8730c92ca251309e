import type { ApiResult } from './apiResult';

/** For writes whose reply must confirm them: any other reply counts as a failure. */
export async function confirmed<T>(
  request: Promise<ApiResult<T>>,
  isDone: (data: T) => unknown = Boolean,
): Promise<ApiResult<T>> {
  const result = await request;
  if (result.error !== undefined || (result.data && isDone(result.data))) return result;
  return { error: 'The service has not confirmed it', notFound: false };
}
