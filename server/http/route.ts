import type { z } from 'zod';

import type { StoredPicture } from '../pictures/pictureStore';
import type { Call } from './Call';

type Method = 'GET' | 'HEAD' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

type NamesIn<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | NamesIn<Rest>
  : never;

/** An answer with another status than 200, and without a body. */
export class EmptyAnswer {
  constructor(readonly status: number) {}
}

/** Becomes the answer's JSON; nothing becomes an empty record. A promise is refused: see `route`. */
type Answer = (object & { then?: never }) | string | number | boolean | null | undefined | void;

export interface Route {
  method: Method;
  /** With its parameters in braces, as "/profile/code/{code}". */
  path: string;
  /** Checks the body; a route without it reads none. */
  body?: z.ZodType;
  /** The form field of an uploaded picture, which is stored and then is the body. */
  picture?: string;
  answer: (call: Call, body: never) => Answer;
}

/**
 * A request that carries no body. `answer` changes the records of `call` (`me`, `partner`, `couple`) in
 * place, as it likes. What differs afterwards is stored as one change before the reply is sent; a refusal
 * undoes all of it. So it must be synchronous. Order requests to other services with `orderErrand`, and work
 * that may get lost with `call.afterReply`.
 */
export const route = <Path extends string>(
  method: Method,
  path: Path,
  answer: (call: Call<NamesIn<Path>>) => Answer,
): Route => ({ method, path, answer });

/** As `route`, with a body that `body` has checked. Write ids as `z.string()`, they are safe. */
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
