import { figure } from '../art/figure';
import { kim, robin } from '../art/partners';
import { clock } from '../art/things/clock';
import { withRoom } from './picture';

/** A few minutes that belong to the two of them. */
export const minutes = withRoom(
  {
    width: 750,
    height: 750,
    art: [
      clock({ at: [375, 220], scale: 1.04 }),
      figure(
        kim,
        {
          turn: 1,
          tilt: -14,
          headAt: [84, -62],
          arms: [{ d: 'M262 150C262 224 214 268 62 246' }],
        },
        { at: [370, 424], scale: 0.75, flip: true },
      ),
      figure(
        robin,
        {
          turn: -1,
          tilt: -10,
          headAt: [80, -70],
          arms: [{ d: 'M262 150C262 224 214 268 50 240', hand: { at: [2, 234], shape: 'clasp' } }],
        },
        { at: [380, 410], scale: 0.78 },
      ),
    ],
  },
  { size: 0.74, lift: 12 },
);
