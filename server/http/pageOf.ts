import type { Call } from './Call';

const MAX_SIZE = 100;

/** The part of a list that the request asks for. */
export function pageOf<Item>({ query }: Call, items: Item[], usualSize = 12): Item[] {
  const asked = (name: string) => Math.max(0, Math.floor(Number(query.get(name)) || 0));
  const size = Math.min(asked('pageSize') || usualSize, MAX_SIZE);
  const start = asked('pageIndex') * size;
  return items.slice(start, start + size);
}
