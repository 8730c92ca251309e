import { z } from 'zod';

/** A record that is kept or handed on as it came, and whose fields nothing here relies on. */
export const recordOf = <T extends object>() =>
  z.custom<T>(value => typeof value === 'object' && value !== null && !Array.isArray(value), {
    error: 'expected a record',
  });

/** One of the values of a map of constants. */
export const oneOf = <T extends string>(values: Record<string, T>) => z.enum(Object.values(values));
