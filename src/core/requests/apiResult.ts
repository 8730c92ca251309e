import { HttpError, type HttpReply } from './httpClient';

interface Success<T> {
  /** The decoded reply. Undefined unless the status was 200. */
  data?: T;
  error?: undefined;
  notFound?: undefined;
  status?: undefined;
  errorCode?: undefined;
  message?: undefined;
}

export interface ApiFailure {
  data?: undefined;
  error: string;
  notFound: boolean;
  /** Undefined if no reply came. */
  status?: number;
  errorCode?: string;
  /** The service's reason. */
  message?: string;
}

/** The result of every request. A failure has an `error`, a success doesn't. */
export type ApiResult<T = unknown> = Success<T> | ApiFailure;

/** Many services also send short texts as HTML, such as "OK" after a change. Data is never sent so. */
const isWebPage = ({ contentType = '', data }: HttpReply, method: string) =>
  contentType.startsWith('text/html') && (method === 'GET' || /^\s*</.test(String(data)));

export function toSuccess<T>(reply: HttpReply<T>, method: string): ApiResult<T> {
  const { status, data } = reply;
  // Something between the app and the service has replied, such as a gateway that is being maintained.
  if (isWebPage(reply, method)) return toFailure('The reply is a web page');
  return status === 200 ? { data } : {};
}

export function toFailure(thrown: unknown): ApiFailure {
  const error = (thrown instanceof Error ? thrown.message : String(thrown)) || 'Unknown failure';
  if (!(thrown instanceof HttpError)) return { error, notFound: false };
  const { code, reply } = thrown;
  const reason = (reply?.data as { message?: unknown } | null | undefined)?.message;
  return {
    error,
    notFound: reply?.status === 404,
    status: reply?.status,
    errorCode: code,
    message: typeof reason === 'string' ? reason : undefined,
  };
}

/**
 * Whether the service refused the request itself. After any other failure, such as a lost reply, it may have done
 * what was asked, or may do it if it is asked again.
 */
export const isRefused = ({ status = 0 }: { status?: number }) =>
  status >= 400 && status < 500 && ![401, 408, 429].includes(status);

/** The error that all failed reads throw. Without a status there was no reply. */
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
 * The data of a reply, for fetchers of cached requests. Throws if there is none, so that the cached data is
 * kept. `choose` selects a part of the data.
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

/** For writes whose reply must confirm them: any other reply counts as a failure. */
export async function confirmed<T>(
  request: Promise<ApiResult<T>>,
  isDone: (data: T) => unknown = Boolean,
): Promise<ApiResult<T>> {
  const result = await request;
  if (result.error !== undefined || (result.data && isDone(result.data))) return result;
  return { error: 'The service has not confirmed it', notFound: false };
}
