import { fill, group } from '../node';
import type { Placing } from '../node';
import { white } from '../palette';

/** A paper plane that flies to the upper right, 160 wide about (0, 0). */
export const paperPlane = (placing: Placing = {}) =>
  group(
    [
      fill('M84 -62L-84 -6L-30 18Z', white),
      fill('M84 -62L-30 18L-22 66L6 34Z', '#D5D2FA'),
      fill('M84 -62L-12 26L46 54Q52 56 54 50Z', white),
    ],
    placing,
  );
