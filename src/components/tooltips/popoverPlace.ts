import type { Measurement } from './useMeasure';

/** Half the diagonal of the pointer, which stands on its corner. */
export const POINTER = 5 * Math.SQRT2;
const MARGIN = 26;

/** Keeps a popover below its anchor and inside the screen, once its width is known. */
export function popoverPlace(
  { x, w }: Pick<Measurement, 'x' | 'w'>,
  width: number,
  screen: number,
) {
  if (!width) return { left: MARGIN, maxWidth: screen - 2 * MARGIN, opacity: 0 };
  const centre = x + w / 2 - POINTER + 10 / 3;
  const left = centre - width / 2;
  if (centre < screen / 2) {
    const start = Math.max(left, MARGIN);
    return start + width > screen - MARGIN ? { left: start, right: MARGIN } : { left: start };
  }
  const end = Math.max(screen - left - width, MARGIN);
  return screen - end - width < MARGIN ? { left: MARGIN, right: end } : { right: end };
}
