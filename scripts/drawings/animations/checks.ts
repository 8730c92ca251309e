import { ball } from '../art/forms';
import { fill, line } from '../art/node';
import { green, paleLilac, white } from '../art/palette';
import type { Animation, Layer } from '../lottie/animation';
import { keys } from '../lottie/track';

const CHECK = 'M-5.5 0.5L-1.5 4.5L6 -4';

const badge: Pick<Layer, 'at'> = { at: [226, 226] };

/** The check that lands on the corner of a finished pack's picture. */
export const packComplete: Animation = {
  width: 300,
  height: 300,
  frames: 70,
  layers: [
    {
      name: 'Border',
      ...badge,
      art: [fill(ball(0, 0, 20), paleLilac)],
      scale: keys<number>([0, 0, 'out'], [20, 2]),
    },
    {
      name: 'Pulse',
      ...badge,
      art: [fill(ball(0, 0, 16), green)],
      scale: keys<number>([20, 2, 'out'], [60, 4.4]),
      opacity: keys<number>([19, 0, 'hold'], [20, 0.6], [60, 0]),
    },
    {
      name: 'Disc',
      ...badge,
      art: [fill(ball(0, 0, 16), green)],
      scale: keys<number>([0, 0, 'out'], [20, 2], [30, 2.4], [40, 2]),
    },
    {
      name: 'Check',
      ...badge,
      art: [line('M-7 0.6L-2 5.6L7.6 -5', white, 2)],
      scale: 2,
      opacity: keys<number>([0, 0, 'hold'], [30, 1]),
      drawn: keys<number>([30, 0], [60, 1]),
    },
  ],
};

const centre: Layer = { name: 'Centre', at: [32, 32] };

/** The check beside the photo once the profile is complete. */
export const profileCompletion: Animation = {
  width: 64,
  height: 64,
  frames: 120,
  layers: [
    {
      name: 'Check Glow',
      parent: centre,
      art: [fill(ball(0, 0, 12), green)],
      scale: keys<number>([68, 0, 'out'], [78, 1.5], [118, 2.66]),
      opacity: keys<number>([67, 0, 'hold'], [68, 0.6], [78, 0.6], [118, 0]),
    },
    {
      name: 'Check Circle',
      parent: centre,
      art: [fill(ball(0, 0, 12), green)],
      scale: keys<number>([68, 0, 'out'], [80, 1.8], [92, 1.5]),
    },
    {
      name: 'Check',
      parent: centre,
      art: [line(CHECK, white, 2)],
      scale: 1.5,
      opacity: keys<number>([0, 0, 'hold'], [80, 1]),
      drawn: keys<number>([80, 0], [100, 1]),
    },
    centre,
  ],
};
