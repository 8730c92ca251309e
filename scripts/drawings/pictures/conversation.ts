import { figure } from '../art/figure';
import { heart } from '../art/forms';
import { fill, line } from '../art/node';
import { coral, lilac, white } from '../art/palette';
import { clothes, kim, robin } from '../art/partners';
import { bubble } from '../art/things/bubble';
import { withRoom } from './picture';

/** One asks, the other answers. */
export const conversation = withRoom(
  {
    width: 750,
    height: 758,
    art: [
      figure(
        kim,
        {
          mood: 'laughing',
          turn: 1,
          tilt: -7,
          headAt: [104, -64],
          arms: [
            {
              d: 'M262 156C258 270 160 282 116 206',
              hand: { shape: 'open', rotate: -14 },
            },
          ],
        },
        { at: [338, 372], scale: 0.88, flip: true },
      ),
      figure(
        robin,
        {
          mood: 'happy',
          turn: -1,
          tilt: -6,
          headAt: [104, -74],
          wears: clothes.mint,
          arms: [
            {
              d: 'M262 156C262 262 176 274 118 178',
              hand: { shape: 'rest', rotate: 40 },
            },
          ],
        },
        { at: [412, 362], scale: 0.9 },
      ),
      bubble(
        250,
        118,
        lilac,
        'right',
        [line('M-84 -18H84', white, 14), line('M-84 16H24', white, 14, 0.65)],
        { at: [152, 132] },
      ),
      bubble(156, 118, coral, 'left', [fill(heart(0, 3, 34), white)], { at: [640, 104] }),
    ],
  },
  { size: 0.74, lift: 62 },
);
