import type { LayoutRectangle } from 'react-native';

interface Room {
  top: number;
  bottom: number;
  /** What stands above the message and below it. */
  above: number;
  below: number;
}

/** Where a lifted message comes to rest: in its place if it can, else as near as everything fits. */
export function placeLifted({ y, height }: LayoutRectangle, { top, bottom, above, below }: Room) {
  const highest = top + above;
  const lowest = bottom - below;
  const shownHeight = Math.min(height, lowest - highest);
  const rest = Math.max(highest, Math.min(y, lowest - shownHeight));
  return { top: rest, height: shownHeight };
}
