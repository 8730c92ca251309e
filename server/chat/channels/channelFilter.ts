import { z } from 'zod';

import type { Channel } from '../records';

const Value = z.union([z.string(), z.number(), z.boolean(), z.null()]);
const Wanted = z.union([
  Value,
  z.array(Value),
  z.object({ $in: z.array(Value) }),
  z.object({ $eq: Value }),
]);

export interface Filter {
  $and?: Filter[];
  $or?: Filter[];
  [field: string]: z.infer<typeof Wanted> | Filter[] | undefined;
}

export const Filter: z.ZodType<Filter> = z.lazy(() =>
  z.object({ $and: z.array(Filter).optional(), $or: z.array(Filter).optional() }).catchall(Wanted),
);

const valuesOf = (channel: Channel, field: string): unknown[] => {
  if (field === 'members') return channel.members;
  if (field === 'cid' || field === 'id' || field === 'type') return [channel[field]];
  return [channel.custom[field]];
};

const listOf = (wanted: unknown): unknown[] => {
  const { $in, $eq = wanted } = Object(wanted) as { $in?: unknown[]; $eq?: unknown };
  return $in ?? [$eq].flat();
};

/** Supports only what the app uses of the service's query language: equality, `$in`, `$and`, `$or`. */
export const matches = (channel: Channel, { $and, $or, ...fields }: Filter): boolean =>
  ($and ?? []).every(filter => matches(channel, filter)) &&
  (!$or || $or.some(filter => matches(channel, filter))) &&
  Object.entries(fields).every(([field, wanted]) =>
    listOf(wanted).some(value => valuesOf(channel, field).includes(value)),
  );
