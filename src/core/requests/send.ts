import { store } from '@/core/store';
import { API_URL, dev } from '@/lib/config';
import { sleep } from '@/lib/utils';
import { performanceMetrics, type HttpMetric } from '@/services/monitoring';

import { toFailure, toSuccess, type ApiResult } from './apiResult';
import { currentUserHeaders, deviceHeaders, getTokenSource, replayWithFreshToken } from './headers';
import { HttpError, sendHttp, type HttpReply } from './httpClient';
import { toFilledPath, type RequestPath } from './path';

const DEFAULT_RETRIES = 2;
const FIRST_PAUSE_MS = 300;

/**
 * A POST may have arrived although its reply was lost; sent again, it could count twice. Every PATCH of this service
 * only replaces values.
 */
const REPEATABLE = ['GET', 'HEAD', 'PUT', 'PATCH', 'DELETE'];

/** Whether another try may succeed. After a timeout there is none, as the user has waited long enough. */
function isTransient(failure: unknown) {
  if (!(failure instanceof HttpError)) return false;
  return failure.reply ? failure.reply.status >= 500 : failure.code !== 'ECONNABORTED';
}

async function withRetries<T>(method: string, retries: number, send: () => Promise<T>): Promise<T> {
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

const TIMEOUT_MS = 12_000;

export interface RequestOptions {
  /** The query parameters. */
  params?: Record<string, string | number | boolean | undefined>;
  /** Sent as the body, a record as JSON. */
  data?: unknown;
  headers?: Record<string, string>;
  /** How often a failed request is sent again; 2 times by default. */
  retries?: number;
  /** How many milliseconds each try may take; 12 seconds by default. */
  timeout?: number;
}

type Method = 'GET' | 'HEAD' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

const isUnauthorized = (failure: unknown) =>
  failure instanceof HttpError && failure.reply?.status === 401;

/**
 * A request belongs to the user who was signed in when it was made. It must not be repeated with
 * another user's token, and its reply must not reach another user. Requests from before the sign-in
 * belong to the user who signs in next.
 */
function forCurrentUser() {
  const { userId } = store.getState().profile;
  return () => {
    if (userId && userId !== store.getState().profile.userId)
      throw new Error('Another user has signed in');
  };
}

let drawn: Promise<unknown> | undefined;

/**
 * Delays all requests from now on until the promise resolves, so that they don't slow down the first frame.
 */
export function delayRequestsUntil(whenDrawn: Promise<unknown>) {
  drawn = whenDrawn;
}

/** Sends a request and converts the outcome to an `ApiResult`. Never throws. */
export async function send<T>(
  method: Method,
  requestPath: RequestPath,
  { params, data, headers, retries = DEFAULT_RETRIES, timeout = TIMEOUT_MS }: RequestOptions,
): Promise<ApiResult<T>> {
  await drawn;
  const { template, filled } = toFilledPath(requestPath);
  if (!filled) return toFailure(`A parameter of ${template} can't be part of a path`);

  const checkUser = forCurrentUser();
  const sendOnce = async (): Promise<HttpReply<T>> => {
    const allHeaders = { ...deviceHeaders(), ...headers, ...(await currentUserHeaders()) };
    checkUser();
    const reply = await measure(template, method, traceHeaders =>
      sendHttp<T>(API_URL + filled, {
        method,
        params,
        data,
        headers: { ...traceHeaders, ...allHeaders },
        timeout,
      }),
    );
    checkUser();
    return reply;
  };
  const sendAgainOnFailure = () => withRetries(method, retries, sendOnce);
  const toResult = (reply: HttpReply<T>) => toSuccess(reply, method);

  try {
    return toResult(await sendAgainOnFailure());
  } catch (failure) {
    const tokenSource = getTokenSource();
    if (!isUnauthorized(failure) || !tokenSource) return toFailure(failure);
    return replayWithFreshToken(tokenSource, sendAgainOnFailure).then(toResult, toFailure);
  }
}

/** Measuring must never be the reason for a request to fail. */
function ignoreErrors<T>(step: () => T): T | undefined {
  try {
    return step();
  } catch {
    return undefined;
  }
}

const stop = (metric: HttpMetric | undefined, reply: HttpReply | undefined) =>
  ignoreErrors(() => metric?.stop({ status: reply?.status, contentType: reply?.contentType }));

/** Measures one try of a request in release builds, under a path without ids. */
async function measure<T>(
  path: string,
  method: string,
  send: (traceHeaders?: HttpMetric['headers']) => Promise<HttpReply<T>>,
): Promise<HttpReply<T>> {
  if (dev()) return send();
  const metric = ignoreErrors(() => performanceMetrics.startHttpMetric(path, method));
  try {
    const reply = await send(metric?.headers);
    stop(metric, reply);
    return reply;
  } catch (failure) {
    stop(metric, failure instanceof HttpError ? failure.reply : undefined);
    throw failure;
  }
}
