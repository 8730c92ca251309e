// Positions count pages and, where the carousel turns round, go on past its ends: with three pages, 3 is
// the first one again.

/** The page that stands at a position. */
export function pageAt(position: number, count: number) {
  'worklet';
  return ((Math.round(position) % count) + count) % count;
}

/** How many pages to the right of the window a page stands; round the shorter way. */
export function pageOffset(page: number, position: number, count: number, loops: boolean) {
  'worklet';
  const offset = page - position;
  return loops ? offset - count * Math.round(offset / count) : offset;
}

/** The position as a page with its fraction, such that rounding it gives a page. */
export function progressOf(position: number, count: number) {
  'worklet';
  return pageAt(position, count) + (position - Math.round(position));
}

/** Where a swipe ends: on the next page at most. The velocity is in pages a second. */
export function pageAfterSwipe(from: number, position: number, velocity: number) {
  'worklet';
  const moved = position - from;
  const isFlick = Math.abs(velocity) > 0.5;
  const turns = isFlick ? velocity * moved > 0 : Math.abs(moved) > 0.3;
  return turns ? from + Math.sign(moved) : from;
}
