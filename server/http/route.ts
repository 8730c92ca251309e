import type { z } from 'zod';

import type { Call } from './Call';

type Method = 'GET' | 'HEAD' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

type NamesIn<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | NamesIn<Rest>
  : never;

/** An answer with another status than 200, and without a body. */
export class EmptyAnswer {
  constructor(readonly status: number) {}
}

export interface Route {
  method: Method;
  /** With its parameters in braces, as "/profile/code/{code}". */
  path: string;
  /** Checks the body; a route without it reads none. */
  body?: z.ZodType;
  /** The form field of an uploaded file, which then is the body. */
  file?: string;
  /** What it returns is the answer's JSON; nothing becomes an empty record. */
  answer: (call: Call, body: never) => unknown;
}

/**
 * A request that carries no body. Whatever changes the state has to do it in one go, without
 * waiting in between: that is what keeps two requests at once from undoing each other.
 */
export const route = <Path extends string>(
  method: Method,
  path: Path,
  answer: (call: Call<NamesIn<Path>>) => unknown,
): Route => ({ method, path, answer });

export const routeWithBody = <Path extends string, Body>(
  method: Method,
  path: Path,
  body: z.ZodType<Body>,
  answer: (call: Call<NamesIn<Path>>, body: Body) => unknown,
): Route => ({ method, path, body, answer });

export const routeWithFile = (
  path: string,
  file: string,
  answer: (call: Call, content: Buffer) => unknown,
): Route => ({ method: 'POST', path, file, answer });
