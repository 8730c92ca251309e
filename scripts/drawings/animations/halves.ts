import { logoHalves } from '@/components/logoHalves';

import { fill, moved } from '../art/node';
import { lilac, mint } from '../art/palette';
import type { Animation, Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import type { Key } from '../lottie/track';

const FRAMES = 430;
const BEAT = 90;
const SIZE = 210;

const half = (height: number) => moved(logoHalves.right.d, { scale: height / 100 });

/** Swells at the start of each beat and settles back. `facing` is -1 for a half that is mirrored. */
const beating = (swell: number, facing: 1 | -1) =>
  keys<[number, number]>(
    [70, [facing, 1]],
    ...[0, 1, 2, 3].flatMap((beat): Key<[number, number]>[] => {
      const start = 76 + beat * BEAT;
      return [
        [start, [facing, 1], 'out'],
        [start + 14, [facing * swell, swell]],
        [start + 42, [facing, 1]],
      ];
    }),
  );

const rising = (start: number, x: number, y: number) => ({
  at: keys<[number, number]>([start, [x, y + 130], 'out'], [start + 50, [x, y]]),
  rotate: keys<number>([start, 180, 'out'], [start + 50, 0]),
});

const mark: Layer = { name: 'Mark', at: [413 / 2, 354 / 2] };

const left: Layer = {
  name: 'Left Half',
  parent: mark,
  art: [fill(half(0.53 * SIZE), lilac)],
  origin: [38, 55],
  ...rising(0, -0.617 * SIZE + 74 - 38, 0.5 * SIZE - 0.117 * SIZE - 55),
  scale: beating(1.2, -1),
  opacity: keys<number>([0, 0], [40, 1], [FRAMES - 20, 1], [FRAMES, 0]),
};

const right: Layer = {
  name: 'Right Half',
  parent: mark,
  from: 10,
  art: [fill(half(SIZE), mint)],
  origin: [70, 105],
  ...rising(10, 0.617 * SIZE - 147 + 70, 0),
  scale: beating(1.15, 1),
  opacity: keys<number>([10, 0], [50, 1], [FRAMES - 20, 1], [FRAMES + 10, 0]),
};

export const halves: Animation = {
  width: 413,
  height: 354,
  frames: FRAMES,
  still: 0.5,
  layers: [right, left, mark],
};
