export type SwipeDirection = 'up' | 'down' | 'left' | 'right';

/** How far a dialog may follow the finger on each side; 0 where a swipe doesn't close it. */
export interface SwipeRange {
  left: number;
  right: number;
  up: number;
  down: number;
}

const FAR = 10_000;

export function swipeRange(directions: SwipeDirection | SwipeDirection[] = []): SwipeRange {
  const reach = (direction: SwipeDirection) => ([directions].flat().includes(direction) ? FAR : 0);
  return { left: -reach('left'), right: reach('right'), up: -reach('up'), down: reach('down') };
}

/** The distance after which a move counts as a swipe, so that presses and scrolling sideways pass. */
export const activeOffset = (back: number, forth: number): [number, number] => [
  back ? -10 : -FAR,
  forth ? 10 : FAR,
];

export function within(least: number, moved: number, most: number): number {
  'worklet';
  return Math.min(Math.max(moved, least), most);
}
