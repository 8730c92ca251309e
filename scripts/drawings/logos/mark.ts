import { logoHalves } from '@/components/logoHalves';

import { fill, moved } from '../art/node';
import type { Node } from '../art/node';

/** The mark as the app shows it, `size` high about (x, y). */
export function mark(x: number, y: number, size: number, left: string, right: string): Node[] {
  const width = 1.234 * size;
  const small = 0.53 * size;
  const start = x - width / 2;
  const bottom = y + size / 2;
  return [
    fill(
      moved(logoHalves.left.d, {
        at: [start, bottom - 0.095 * width - small],
        scale: small / 100,
      }),
      left,
    ),
    fill(
      moved(logoHalves.right.d, {
        at: [start + width - 0.7 * size, y - size / 2],
        scale: size / 100,
      }),
      right,
    ),
  ];
}
