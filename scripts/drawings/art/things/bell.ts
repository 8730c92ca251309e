import { ball } from '../forms';
import { fill, group, line } from '../node';
import type { Placing } from '../node';
import { yellow } from '../palette';

/** A ringing bell 130 wide about (0, 0). */
export const bell = (placing: Placing = {}) =>
  group(
    [
      group(
        [
          fill(ball(0, 58, 17), '#E0B22E'),
          fill(ball(0, -62, 10), '#E0B22E'),
          fill(
            'M0 -62C-36 -62 -48 -34 -48 -4C-48 22 -60 32 -64 42Q-66 52 -56 52H56Q66 52 64 42C60 32 48 22 48 -4C48 -34 36 -62 0 -62Z',
            yellow,
          ),
          line('M-28 -14C-27 -32 -20 -40 -10 -44', '#FFF3BF', 9),
        ],
        { rotate: 12 },
      ),
      line('M-74 -40Q-84 -20 -80 2M78 -44Q90 -24 88 -4', yellow, 9),
    ],
    placing,
  );
