import type { Call } from './Call';

/** The part of a list that the request asks for. */
export function pageOf<Item>({ query }: Call, items: Item[], usualSize = 12): Item[] {
  const size = Number(query.get('pageSize')) || usualSize;
  const start = (Number(query.get('pageIndex')) || 0) * size;
  return items.slice(start, start + size);
}
