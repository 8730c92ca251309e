import { z } from 'zod';

/** Throw it to end a request with an error status. The message goes to the caller. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

const MAX_DEPTH = 32;

/** "__proto__", "constructor" and the like, which every object has. */
export const isInherited = (name: string) => name in Object.prototype;

const NAMES_AN_ID = /ids?$/i;

/**
 * Refuses input that could harm careless code: records that are nested too deeply, and fields or ids
 * named like an inherited property.
 */
export function checkJson(value: unknown, isId = false, depth = 0): void {
  if (isId && typeof value === 'string' && isInherited(value))
    throw new Refusal(400, `"${value}" is no id`);
  if (typeof value !== 'object' || value === null) return;
  if (depth === MAX_DEPTH) throw new Refusal(400, 'The request is nested too deeply');
  for (const [name, part] of Object.entries(value)) {
    if (isInherited(name)) throw new Refusal(400, `"${name}" is no field`);
    checkJson(part, Array.isArray(value) ? isId : NAMES_AN_ID.test(name), depth + 1);
  }
}

/** A record that is stored or passed on unchanged, and whose fields aren't used here. */
export const recordOf = <T extends object>() =>
  z.custom<T>(value => typeof value === 'object' && value !== null && !Array.isArray(value), {
    error: 'expected a record',
  });

/** One of the values of a map of constants. */
export const oneOf = <T extends string>(values: Record<string, T>) => z.enum(Object.values(values));
