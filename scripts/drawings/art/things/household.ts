import { ball, box, heart } from '../forms';
import { fill, group } from '../node';
import type { Placing } from '../node';
import { ink, lilac, mint, paleLilac } from '../palette';

/** 124 wide. */
export const plate = (placing: Placing = {}) =>
  group([fill(ball(0, 0, 62), mint), fill(ball(0, 0, 40), '#AEDFC2')], placing);

/** 156 wide and 104 high, with a heart on its screen. */
export const tablet = (placing: Placing = {}) =>
  group(
    [
      fill(box(-78, -52, 156, 104, 14), ink),
      fill(box(-66, -41, 132, 82, 8), paleLilac),
      fill(heart(0, 2, 22), lilac),
    ],
    placing,
  );
