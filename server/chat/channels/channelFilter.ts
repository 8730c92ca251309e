import type { Channel } from '../records';

type Wanted = unknown[] | { $in?: unknown[]; $eq?: unknown } | string | number | boolean | null;

export interface Filter {
  $and?: Filter[];
  $or?: Filter[];
  [field: string]: Wanted | Filter[] | undefined;
}

const valuesOf = (channel: Channel, field: string): unknown[] => {
  if (field === 'members') return channel.members;
  if (field === 'cid' || field === 'id' || field === 'type') return [channel[field]];
  return [channel.custom[field]];
};

const listOf = (wanted: unknown): unknown[] => {
  const { $in, $eq = wanted } = Object(wanted) as { $in?: unknown[]; $eq?: unknown };
  return $in ?? [$eq].flat();
};

/** As much of the service's query language as the app speaks: equality, `$in`, `$and`, `$or`. */
export const matches = (channel: Channel, { $and, $or, ...fields }: Filter): boolean =>
  ($and ?? []).every(filter => matches(channel, filter)) &&
  (!$or || $or.some(filter => matches(channel, filter))) &&
  Object.entries(fields).every(([field, wanted]) =>
    listOf(wanted).some(value => valuesOf(channel, field).includes(value)),
  );
