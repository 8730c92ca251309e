import { figure } from '../art/figure';
import type { Arm } from '../art/figure';
import { halfHeart } from '../art/forms';
import { fill } from '../art/node';
import { coral, lilac, white, yellow } from '../art/palette';
import { clothes, kim, robin } from '../art/partners';
import { phone } from '../art/things/phone';
import { hearts } from '../art/things/sparks';
import { withRoom } from './picture';

const holdingPhone = (y: number): Arm => ({
  d: 'M262 152C262 262 190 316 92 262',
  holds: phone([fill(halfHeart('right', -51, -62, 116), coral)], { at: [58, y], scale: 0.92 }),
  hand: { at: [96, 236], shape: 'grip' },
});

/** Each shows half a heart on the phone: held together, they are one. */
export const pairingCode = withRoom(
  {
    width: 750,
    height: 750,
    art: [
      figure(
        kim,
        {
          turn: 1,
          tilt: -12,
          headAt: [90, -62],
          wears: clothes.lilac,
          arms: [holdingPhone(187)],
        },
        { at: [372, 296], scale: 0.97, flip: true },
      ),
      figure(
        robin,
        { mood: 'happy', turn: -1, tilt: -9, headAt: [88, -72], arms: [holdingPhone(204)] },
        { at: [378, 280], scale: 0.97 },
      ),
      ...hearts([
        [366, 92, 18, -8, white],
        [408, 74, 11, 14, lilac],
        [330, 72, 10, -20, yellow],
      ]),
    ],
  },
  { size: 0.9, lift: 118 },
);
