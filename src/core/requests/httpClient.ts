interface HttpRequest {
  method: string;
  headers: Record<string, string>;
  /** The query parameters. Undefined ones are left out. */
  params?: Record<string, string | number | boolean | undefined>;
  /** A form is sent as it is, a record as JSON. */
  data?: unknown;
  timeout: number;
}

export interface HttpReply<T = unknown> {
  status: number;
  contentType?: string;
  data: T;
}

/** The reason why a request failed. Without a `reply` there was none, or it was incomplete. */
export class HttpError extends Error {
  readonly code: string;
  readonly reply?: HttpReply;

  constructor(message: string, code: string, reply?: HttpReply) {
    super(message);
    this.name = 'HttpError';
    this.code = code;
    this.reply = reply;
  }
}

function toQuery(params: HttpRequest['params'] = {}) {
  const given = Object.entries(params).filter(([, value]) => value !== undefined);
  const query = given.map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return query.length ? `?${query.join('&')}` : '';
}

/** For a form, the platform sets the content type, since only the platform knows the form's boundary. */
const encode = (data: unknown) =>
  data === undefined || data instanceof FormData
    ? { body: data }
    : { body: JSON.stringify(data), contentType: { 'Content-Type': 'application/json' } };

/**
 * The text itself if it isn't JSON, as in an empty reply or a proxy's error page. Services may send null for what they
 * don't have, but the app only expects missing fields.
 */
function decode(text: string): unknown {
  try {
    return JSON.parse(text, (_, value) => value ?? undefined);
  } catch {
    return text;
  }
}

/** Sends a request once. Throws an `HttpError` unless the reply has a status from 200 to 299. */
export async function sendHttp<T>(
  url: string,
  { method, headers, params, data, timeout }: HttpRequest,
): Promise<HttpReply<T>> {
  const { body, contentType } = encode(data);
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  let response: Response;
  let text: string;
  try {
    response = await fetch(url + toQuery(params), {
      method,
      headers: { ...contentType, ...headers },
      body,
      signal: controller.signal,
    });
    text = await response.text();
  } catch {
    throw controller.signal.aborted
      ? new HttpError(`timeout of ${timeout}ms exceeded`, 'ECONNABORTED')
      : new HttpError('Network Error', 'ERR_NETWORK');
  } finally {
    clearTimeout(timer);
  }

  const { status, ok } = response;
  const reply = {
    status,
    contentType: response.headers.get('content-type') ?? undefined,
    data: decode(text) as T,
  };
  if (ok) return reply;
  const code = status < 500 ? 'ERR_BAD_REQUEST' : 'ERR_BAD_RESPONSE';
  throw new HttpError(`Request failed with status code ${status}`, code, reply);
}
