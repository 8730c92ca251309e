import { fill, group, line } from '../node';
import type { Placing } from '../node';
import { deepLilac, lilac } from '../palette';

/** A can 100 wide about (0, 0), its spout at the left. */
export const wateringCan = (placing: Placing = {}) =>
  group(
    [
      line('M44 -28C90 -38 94 26 48 26', deepLilac, 13),
      fill('M-40 -2L-92 -46L-102 -32L-40 38Z', deepLilac),
      line('M-108 -50L-86 -20', deepLilac, 14),
      fill('M-50 -42Q-50 -48 -44 -48H44Q50 -48 50 -42V32Q50 48 34 48H-34Q-50 48 -50 32Z', lilac),
    ],
    placing,
  );
