import { ball, oval } from '../art/forms';
import { fill, line } from '../art/node';
import { coral, deepLilac, ink, lilac, paleLilac, yellow } from '../art/palette';
import type { Animation, Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import type { Key } from '../lottie/track';

const FRAMES = 48;
const STROKE = 8;

const drum: Layer = {
  name: 'Drum',
  origin: [0, 90],
  at: [150, 268],
  scale: {
    keys: Array.from({ length: FRAMES / 6 + 1 }, (_, index): Key<[number, number]> => [
      index * 6,
      index % 2 ? [1.015, 0.975] : [1, 1],
    ]),
  },
  art: [
    fill('M-100 0V70C-100 96 -54 110 0 110S100 96 100 70V0Z', lilac),
    line('M-84 22L-50 92L-17 34L17 106L50 34L84 90', yellow, 8),
    line('M-100 68C-100 94 -54 108 0 108S100 94 100 68', deepLilac, 12),
    fill(oval(0, 0, 106, 36), deepLilac),
    fill(oval(0, -4, 94, 28), paleLilac),
  ],
};

/** Strikes every other time; `late` keeps the two sticks apart. */
const stick = (side: 1 | -1, late: boolean): Layer => ({
  name: side > 0 ? 'Right stick' : 'Left stick',
  origin: [0, 0],
  at: [150 + side * 128, 48],
  rotate: {
    keys: Array.from({ length: FRAMES / (STROKE / 2) + 1 }, (_, index): Key<number> => {
      const isDown = index % 2 === (late ? 1 : 0);
      return [(index * STROKE) / 2, side * (isDown ? 0 : 15), isDown ? 'out' : 'in'];
    }),
  },
  art: [line(`M0 0L${-side * 86} 109`, ink, 13), fill(ball(-side * 90, 114, 17), coral)],
});

const ripple = (x: number, start: number): Layer => ({
  name: `Ripple ${start}`,
  art: [line('M-16 -4Q0 -16 16 -4M-9 -18Q0 -26 9 -18', yellow, 5)],
  at: [x, 128],
  opacity: keys<number>(
    [0, start ? 0 : 1],
    [start, 1, 'out'],
    [start + 10, 0],
    [start + 12, 1, 'out'],
    [start + 22, 0],
    [start + 24, 1, 'out'],
    [start + 34, 0],
  ),
});

export const drumRoll: Animation = {
  width: 300,
  height: 300,
  frames: FRAMES,
  layers: [drum, ripple(112, 0), ripple(188, 6), stick(-1, false), stick(1, true)],
};
