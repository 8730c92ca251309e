import { figure } from '../art/figure';
import type { Arm } from '../art/figure';
import { coral, white } from '../art/palette';
import { kim, robin } from '../art/partners';
import { cup } from '../art/things/cup';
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
