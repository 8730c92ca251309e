import type { z } from 'zod';

import type { StoredPicture } from '../pictures/pictureStore';
import type { Call } from './Call';

type Method = 'GET' | 'HEAD' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

type NamesIn<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | NamesIn<Rest>
  : never;

/** A reply with another status than 200, and without a body. */
export class EmptyAnswer {
  constructor(readonly status: number) {}
}

/** Sent as JSON; nothing is sent as an empty record. Promises are excluded, see `route`. */
type Answer = (object & { then?: never }) | string | number | boolean | null | undefined | void;

export interface Route {
  method: Method;
  /** With its parameters in braces, as "/profile/code/{code}". */
  path: string;
  /** Checks the body; a route without it reads none. */
  body?: z.ZodType;
  /**
   * The form field of an uploaded picture. The picture is stored first, and the record of it is the `body`.
   */
  picture?: string;
  answer: (call: Call, body: never) => Answer;
}

/**
 * Defines a request without a body. `answer` may change the records of `call` (`me`, `partner`,
 * `couple`) in place. The changes are stored together before the reply is sent, and undone if it
 * throws. So it must be synchronous. Queue requests to other services with `queueRequest`, and use
 * `call.afterReply` for work that may get lost.
 */
export const route = <Path extends string>(
  method: Method,
  path: Path,
  answer: (call: Call<NamesIn<Path>>) => Answer,
): Route => ({ method, path, answer });

/**
 * Like `route`, with a body that is validated by `body`. For ids `z.string()` is enough, as `checkJson`
 * has already refused unsafe ones.
 */
export const routeWithBody = <Path extends string, Body>(
  method: Method,
  path: Path,
  body: z.ZodType<Body>,
  answer: (call: Call<NamesIn<Path>>, body: Body) => Answer,
): Route => ({ method, path, body, answer });

export const routeWithPicture = (
  path: string,
  picture: string,
  answer: (call: Call, picture: StoredPicture) => Answer,
): Route => ({ method: 'POST', path, picture, answer });
