import type { AxiosResponse, CreateAxiosDefaults } from 'axios';

import { store } from '@/core/store';
import { API_URL, dev } from '@/lib/config';
import { sleep } from '@/lib/utils';
import { performanceMetrics, type HttpMetric } from '@/services/monitoring';

import { isAxiosError, toFailure, toSuccess, type ApiResult } from './apiResult';
import { currentUserHeaders, deviceHeaders, getTokenSource, replayWithFreshToken } from './headers';
import { toFilledPath, type RequestPath } from './path';

const DEFAULT_RETRIES = 2;
const FIRST_PAUSE_MS = 300;

/** A POST or PATCH may have arrived although its answer was lost; sent again, it could count twice. */
const REPEATABLE = ['GET', 'HEAD', 'PUT', 'DELETE'];

/** A request that timed out isn't repeated: the user has waited long enough. */
const GIVEN_UP = ['ECONNABORTED', 'ETIMEDOUT', 'ERR_CANCELED'];

function isTransient(failure: unknown) {
  if (!isAxiosError(failure)) return false;
  if (failure.response) return failure.response.status >= 500;
  return failure.request !== undefined && !GIVEN_UP.includes(failure.code ?? '');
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
  params?: Record<string, unknown>;
  /** Sent as the body, a record as JSON. */
  data?: unknown;
  headers?: Record<string, string>;
  /** How often a failed request is sent again; 2 times by default. */
  retries?: number;
}

type Method = 'GET' | 'HEAD' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

/** A client whose library is loaded with the first request, since the first screen doesn't need it. */
export function lazyClient(settings: () => CreateAxiosDefaults) {
  const load = () => import('axios').then(({ create }) => create(settings()));
  let client: ReturnType<typeof load> | undefined;
  return async () => {
    client ??= load();
    try {
      return await client;
    } catch (error) {
      // In a browser the code comes over the network, so loading can fail. The next request tries again.
      client = undefined;
      throw error;
    }
  };
}

const getClient = lazyClient(() => ({ baseURL: API_URL, timeout: TIMEOUT_MS }));

const isUnauthorized = (failure: unknown) =>
  isAxiosError(failure) && failure.response?.status === 401;

/**
 * A request belongs to the user who was signed in when it was made. It must not be repeated with
 * another user's token, and its answer must not reach another user. Requests from before the sign-in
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
  { params, data, headers, retries = DEFAULT_RETRIES }: RequestOptions,
): Promise<ApiResult<T>> {
  await drawn;
  const { template, filled } = toFilledPath(requestPath);
  if (!filled) return toFailure(`A parameter of ${template} can't be part of a path`);

  const checkUser = forCurrentUser();
  const sendOnce = async (): Promise<AxiosResponse<T>> => {
    const allHeaders = { ...deviceHeaders(), ...headers, ...(await currentUserHeaders()) };
    const client = await getClient();
    checkUser();
    const request = { method, url: filled, params, data, headers: allHeaders };
    const reply = await measure(template, method, () => client.request<T>(request));
    checkUser();
    return reply;
  };
  const sendAgainOnFailure = () => withRetries(method, retries, sendOnce);

  try {
    return toSuccess(await sendAgainOnFailure());
  } catch (failure) {
    const tokenSource = getTokenSource();
    if (!isUnauthorized(failure) || !tokenSource) return toFailure(failure);
    return replayWithFreshToken(tokenSource, sendAgainOnFailure).then(toSuccess, toFailure);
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

const stop = (metric: HttpMetric | undefined, response: AxiosResponse | undefined) =>
  ignoreErrors(() =>
    metric?.stop({
      status: response?.status,
      contentType: response?.headers['content-type']?.toString(),
    }),
  );

/** Measures one try of a request in release builds, under a path without ids. */
async function measure<T>(
  path: string,
  method: string,
  send: () => Promise<AxiosResponse<T>>,
): Promise<AxiosResponse<T>> {
  if (dev()) return send();
  const metric = ignoreErrors(() => performanceMetrics.startHttpMetric(path, method));
  try {
    const response = await send();
    stop(metric, response);
    return response;
  } catch (failure) {
    stop(metric, isAxiosError(failure) ? failure.response : undefined);
    throw failure;
  }
}
