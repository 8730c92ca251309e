import { toFailure, type ApiResult } from './apiResult';
import type { RequestPath } from './path';
import { photoPart } from './photoPart';
import { send, type RequestOptions } from './send';

type Params = RequestOptions['params'];

export const get = <T>(path: RequestPath, params?: Params, options: RequestOptions = {}) =>
  send<T>('GET', path, { params, ...options });

export const head = (path: RequestPath, options: RequestOptions = {}) =>
  send<unknown>('HEAD', path, options);

export const post = <T>(path: RequestPath, data?: unknown, options: RequestOptions = {}) =>
  send<T>('POST', path, { ...options, data });

export const patch = <T>(path: RequestPath, data?: unknown, options: RequestOptions = {}) =>
  send<T>('PATCH', path, { ...options, data });

export const put = <T>(path: RequestPath, data?: unknown, options: RequestOptions = {}) =>
  send<T>('PUT', path, { ...options, data });

/** The body is passed in the options, as `data`. */
export const apiDelete = <T>(path: RequestPath, options: RequestOptions = {}) =>
  send<T>('DELETE', path, options);

/** On a slow line, a photo takes longer than other requests may. */
const UPLOAD_TIMEOUT_MS = 60_000;

/** Uploads one local file as the form field `field`; `data` is what the service stored. */
export async function postPhoto<T>(
  path: RequestPath,
  field: string,
  uri: string,
  fileName: string,
  mimeType: string,
): Promise<ApiResult<T>> {
  const form = new FormData();
  try {
    form.append(field, await photoPart(uri, fileName, mimeType));
  } catch (failure) {
    return toFailure(failure);
  }
  // Don't set a content type: the platform adds the one that contains the form's boundary.
  const headers = { 'cache-control': 'no-cache' };
  return post<T>(path, form, { headers, timeout: UPLOAD_TIMEOUT_MS });
}
