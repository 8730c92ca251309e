import { Easing } from 'react-native-reanimated';

export type SwipeDirection = 'up' | 'down' | 'left' | 'right';

/** How far a dialog may follow the finger on each side; 0 where a swipe doesn't close it. */
interface SwipeRange {
  left: number;
  right: number;
  up: number;
  down: number;
}

const FAR = 10_000;
/** In points a second. A flick this quick counts however short it is. */
const FLICK = 500;
const MIN_DURATION_MS = 100;

export function swipeRange(directions: SwipeDirection | SwipeDirection[] = []): SwipeRange {
  const reach = (direction: SwipeDirection) => ([directions].flat().includes(direction) ? FAR : 0);
  return { left: -reach('left'), right: reach('right'), up: -reach('up'), down: reach('down') };
}

/** The distance after which a movement counts as a swipe, so that presses and scrolling still work. */
export const activeOffset = (back: number, forth: number): [number, number] => [
  back ? -10 : -FAR,
  forth ? 10 : FAR,
];

export function within(least: number, moved: number, most: number): number {
  'worklet';
  return Math.min(Math.max(moved, least), most);
}

interface Point {
  x: number;
  y: number;
}

/** The speed with which the finger moves the dialog away from its place; negative on the way back. */
export function speedAway(moved: Point, velocity: Point): number {
  'worklet';
  const distance = Math.hypot(moved.x, moved.y);
  return distance ? (moved.x * velocity.x + moved.y * velocity.y) / distance : 0;
}

/** Whether a dialog closes when it is released here, because of the distance or the speed. */
export function isSwipe(distance: number, speed: number, threshold: number): boolean {
  'worklet';
  return speed > FLICK || (distance > threshold && speed > -FLICK);
}

/** Continues at the finger's speed, but takes no longer than without a swipe. */
export function leaveTiming(distance: number, speed: number, usualMs: number) {
  if (speed <= 0) return { duration: usualMs };
  // This easing begins with twice its mean speed.
  const duration = (2 * distance * 1000) / speed;
  return { duration: within(MIN_DURATION_MS, duration, usualMs), easing: Easing.out(Easing.quad) };
}
