import { figure } from '../art/figure';
import { fill, group, line } from '../art/node';
import { deepLilac, lilac, teal } from '../art/palette';
import { kim, robin } from '../art/partners';
import { plant } from '../art/things/plant';
import { withRoom } from './picture';

const wateringCan = group([
  line('M44 -28C90 -38 94 26 48 26', deepLilac, 13),
  fill('M-40 -2L-92 -46L-102 -32L-40 38Z', deepLilac),
  line('M-108 -50L-86 -20', deepLilac, 14),
  fill('M-50 -42Q-50 -48 -44 -48H44Q50 -48 50 -42V32Q50 48 34 48H-34Q-50 48 -50 32Z', lilac),
]);

/** Something the two of them let grow. */
export const care = withRoom(
  {
    width: 750,
    height: 750,
    art: [
      plant({ at: [392, 724], scale: 0.74 }),
      figure(
        kim,
        {
          turn: 1,
          tilt: -9,
          headAt: [100, -64],
          arms: [
            {
              d: 'M262 156C262 262 190 346 30 350',
              hand: { at: [-22, 336], shape: 'rest', rotate: 8 },
            },
          ],
        },
        { at: [292, 322], scale: 0.88, flip: true },
      ),
      figure(
        robin,
        {
          mood: 'happy',
          turn: -1,
          tilt: -8,
          headAt: [120, -72],
          arms: [
            {
              d: 'M260 150C258 250 160 246 102 142',
              holds: group([wateringCan], { at: [18, 100], rotate: -34, scale: 1.1 }),
              hand: { at: [88, 56], shape: 'grip', rotate: -30 },
            },
          ],
        },
        { at: [470, 312], scale: 0.9 },
      ),
      line('M384 440V454M400 446V466M388 468V476', teal, 8),
    ],
  },
  { size: 0.75, lift: 92 },
);
