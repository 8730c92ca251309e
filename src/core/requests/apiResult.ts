import { isAxiosError, type AxiosResponse } from 'axios';

interface Success<T> {
  /** The decoded answer; only an answer with status 200 has one. */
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
  /** Absent when no answer came. */
  status?: number;
  errorCode?: string;
  /** What the service gave as its reason. */
  message?: string;
}

/** What every request resolves to. The presence of `error` tells a failure from a success. */
export type ApiResult<T = unknown> = Success<T> | ApiFailure;

export const toSuccess = <T>({ status, data }: AxiosResponse<T>): ApiResult<T> =>
  status === 200 ? { data } : {};

export function toFailure(thrown: unknown): ApiFailure {
  if (!isAxiosError<{ message?: unknown }>(thrown)) {
    const error = thrown instanceof Error ? thrown.message : String(thrown);
    return { error: error || 'Unknown failure', notFound: false };
  }
  const { message, response, code } = thrown;
  const reason = response?.data?.message;
  return {
    // An empty text would pass for a success.
    error: message || response?.statusText || code || 'Unknown failure',
    notFound: response?.status === 404,
    status: response?.status,
    errorCode: code,
    message: typeof reason === 'string' ? reason : undefined,
  };
}
