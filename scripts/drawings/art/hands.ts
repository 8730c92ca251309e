/*
 * Draws a hand in one of several shapes, in the skin colour of its owner. Palms are circles and
 * fingers are thick lines with round ends, so a shape needs no outline of its own.
 */
import { ball } from './forms';
import { fill, group, line } from './node';
import type { Node } from './node';
import { kim, robin } from './partners';
import type { Partner } from './partners';

export type HandShape = 'grip' | 'open' | 'fist' | 'point' | 'clasp' | 'rest';

/** The wrist is at (0, 0), the fingers reach upwards, about 60 long. */
export function hand({ skin }: Partner, shape: HandShape): Node {
  // There is no default case: under strict type checks a new shape must get its own case here.
  switch (shape) {
    // Only the fingers, without a palm, so that what the hand holds stays visible between them.
    case 'grip':
      return line('M10 6Q-6 -2 -14 2M12 22Q-6 14 -16 18M8 37Q-4 30 -12 33', skin, 15);
    case 'open':
      return group([
        fill(ball(0, -16, 22), skin),
        line('M-14 -24L-22 -50M-4 -30L-7 -60M7 -30L9 -59M16 -22L25 -46M-16 -8L-34 -20', skin, 13),
      ]);
    case 'point':
      return group([fill(ball(0, -12, 21), skin), line('M-6 -24L-8 -56', skin, 13)]);
    case 'fist':
      return fill(ball(0, -8, 24), skin);
    case 'rest':
      return line('M6 -10Q-14 -16 -22 -10M8 4Q-16 0 -25 5M8 17Q-10 16 -18 19M2 -8L6 12', skin, 16);
    // The skin passed in is not used here, as the two colours are fixed.
    case 'clasp':
      // Both partners' hands in each other, Robin's coming from the right.
      return group([
        fill(ball(-20, 4, 23), kim.skin),
        fill(ball(20, 4, 23), robin.skin),
        line('M12 -8Q-4 -14 -12 -10M14 7Q-4 1 -14 5M12 21Q-2 16 -10 19', robin.skin, 14),
      ]);
  }
}
