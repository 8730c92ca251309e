// Positions are counted in pages. In a carousel that loops they go on beyond its ends: with three pages,
// position 3 is the first page again.

/** The page at a position. */
export function pageAt(position: number, count: number) {
  'worklet';
  return ((Math.round(position) % count) + count) % count;
}

/** How many pages to the right of the window a page lies; in a carousel that loops, by the shorter way. */
export function pageOffset(page: number, position: number, count: number, loops: boolean) {
  'worklet';
  const offset = page - position;
  return loops ? offset - count * Math.round(offset / count) : offset;
}

/** The position as a page with its fraction, within the range of pages. */
export function progressOf(position: number, count: number) {
  'worklet';
  return pageAt(position, count) + (position - Math.round(position));
}

/** The position at which a swipe ends: the next page at most. The velocity is in pages per second. */
export function pageAfterSwipe(from: number, position: number, velocity: number) {
  'worklet';
  const moved = position - from;
  const isFlick = Math.abs(velocity) > 0.5;
  const turns = isFlick ? velocity * moved > 0 : Math.abs(moved) > 0.3;
  return turns ? from + Math.sign(moved) : from;
}
