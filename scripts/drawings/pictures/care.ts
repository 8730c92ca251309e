import { figure } from '../art/figure';
import { line } from '../art/node';
import { teal } from '../art/palette';
import { kim, robin } from '../art/partners';
import { plant, wateringCan } from '../art/things/home';
import { withRoom } from './picture';

/** The two on either side of a plant, which Robin waters. */
const gardeners = [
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
          holds: wateringCan({ at: [18, 100], rotate: -34, scale: 1.1 }),
          hand: { at: [88, 56], shape: 'grip', rotate: -30 },
        },
      ],
    },
    { at: [470, 312], scale: 0.9 },
  ),
];

/** Something the two of them let grow. */
export const care = withRoom(
  {
    width: 750,
    height: 750,
    art: [
      plant({ at: [392, 724], scale: 0.74 }),
      ...gardeners,
      line('M384 440V454M400 446V466M388 468V476', teal, 8),
    ],
  },
  { size: 0.75, lift: 92 },
);
