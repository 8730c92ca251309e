import { ball, box, heart } from '../forms';
import { fill, group } from '../node';
import type { Node, Placing } from '../node';
import { deepLilac, ink, lilac, white } from '../palette';

/** A car for two, 500 wide in the middle of a picture 750 wide; its rim is at 372. */
export const rideCar = (riders: Node[], placing: Placing = {}) =>
  group(
    [
      group(riders, { clip: box(0, -60, 750, 500) }),
      fill(
        'M136 372H614Q626 372 624 386L610 470Q604 506 566 506H184Q146 506 140 470L126 386Q124 372 136 372Z',
        lilac,
      ),
      fill(box(118, 362, 514, 34, 17), deepLilac),
      fill(heart(375, 452, 30), white),
      fill(ball(230, 506, 28) + ball(520, 506, 28), ink),
      fill(ball(230, 506, 11) + ball(520, 506, 11), white),
    ],
    placing,
  );
