import { figure, type Arm } from '../art/figure';
import { heart } from '../art/forms';
import { fill, line } from '../art/node';
import { coral, white, lilac } from '../art/palette';
import { kim, robin, clothes } from '../art/partners';
import { clock } from '../art/things/clock';
import { cup } from '../art/things/home';
import { bubble } from '../art/things/messages';
import { hearts, steam } from '../art/things/sparks';
import { withRoom } from './picture';

const holding = (colour: 'white' | 'lilac'): Arm => ({
  d: 'M262 150C262 224 214 268 92 244',
  holds: cup(colour, { at: [50, 206], scale: 1.2 }),
  hand: { at: [74, 218], shape: 'grip' },
});

/** The two lean on each other with warm cups: together they are a heart. */
export const welcome = withRoom(
  {
    width: 750,
    height: 750,
    art: [
      figure(
        kim,
        { turn: 1, tilt: -13, headAt: [84, -62], arms: [holding('white')] },
        { at: [370, 290], scale: 0.976, flip: true },
      ),
      figure(
        robin,
        { turn: -1, tilt: -9, headAt: [80, -72], arms: [holding('lilac')] },
        { at: [380, 272], scale: 1.02 },
      ),
      steam(322, 430, white),
      steam(430, 422, white),
      ...hearts([[374, 92, 0, 0, coral]]),
    ],
  },
  { size: 0.86, lift: 30 },
);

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
