/*
 * Builds two scenes as arrays of layers: a party where two couples hop while a lone half slides in
 * from either side, and a scene where two halves come together. Both spread the same garland
 * first, so a change to it shows in both. The couples move every 20 frames; the second starts 20
 * frames earlier, so one is up while the other is down.
 */
import { ball } from '../art/forms';
import { halfFolk } from '../art/halfFolk';
import { fill, line } from '../art/node';
import { coral, green, lilac, mint, salmon, teal, white, yellow } from '../art/palette';
import { bubble } from '../art/things/messages';
import type { Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import { hopping, MIDDLE, swaying, thing } from './film';

const lights = Array.from({ length: 9 }, (_, index): Layer => {
  const x = -10 + index * 92;
  // `index % 3` picks the colour and also the 60, 72 or 84 given to `swaying`, so lights of one
  // colour share a rhythm.
  const colour = [yellow, mint, coral][index % 3] ?? yellow;
  // Lights rise with the square of their distance from MIDDLE, to follow the sagging cord: 80
  // units away gives 330 - 4, 200 units away 330 - 25.
  return {
    name: `Light ${index}`,
    art: [fill(ball(0, 0, 22), colour)],
    at: [x, 330 - ((x - MIDDLE) / 40) ** 2],
    scale: swaying(0.12, 60 + (index % 3) * 12, 1),
  };
});
const garland: Layer[] = [
  {
    name: 'Garland',
    art: [line(`M-20 206Q${MIDDLE} 392 740 206`, white, 8, 0.7)],
    at: [0, 0],
  },
  ...lights,
];

/** The two partners stand far apart, while other couples dance. */
export const party: Layer[] = [
  ...garland,
  ...(
    [
      [teal, salmon, 236, 450, 1.9, 0],
      [green, lilac, 476, 590, 2, 20],
    ] as const
  ).map(([left, right, x, y, scale, wait], index): Layer => ({
    name: `Guests ${index}`,
    art: [
      halfFolk('left', left, 'glad', { at: [-2, 0] }),
      halfFolk('right', right, 'glad', { at: [2, 0] }),
    ],
    origin: [0, 90],
    scale,
    at: keys<[number, number]>(
      ...Array.from({ length: 30 }, (_, beat): [number, [number, number], 'out' | 'in'] => [
        beat * 20 - wait,
        [x, y + 90 - (beat % 2 ? 44 : 0)],
        beat % 2 ? 'in' : 'out',
      ]),
    ),
    rotate: swaying(7, 80),
  })),
  {
    name: 'One',
    art: [halfFolk('left', coral, 'glad')],
    scale: 1.7,
    at: keys<[number, number]>([10, [-20, 812], 'out'], [34, [166, 812]]),
    rotate: swaying(4, 120),
  },
  {
    name: 'Other',
    art: [halfFolk('right', yellow, 'glad')],
    scale: 1.7,
    at: keys<[number, number]>([24, [740, 812], 'out'], [48, [554, 812]]),
    rotate: swaying(4, 130),
  },
];

/**
 * Frames at which the halves hop; each question starts 14 frames before, at 12, 72 and 132. The
 * offsets, bubble colours and bubble positions below are read by the same index, so another step
 * needs an entry in each, or its positions become NaN.
 */
const STEPS = [26, 86, 146];

/** With every question they hop a little nearer. */
export const nearer: Layer[] = [
  ...garland,
  ...([-1, 1] as const).map((sign): Layer => ({
    name: `Half ${sign}`,
    art: [halfFolk(sign < 0 ? 'left' : 'right', sign < 0 ? coral : yellow, 'glad')],
    scale: 2.3,
    at: hopping(
      [MIDDLE + sign * 156, 740],
      ...STEPS.map((start, step): [number, [number, number]] => [
        start,
        [MIDDLE + sign * [104, 52, 6][step]!, 740],
      ]),
    ),
  })),
  ...STEPS.map((start, index): Layer => ({
    ...thing(
      `Question ${index}`,
      bubble(150, 130, [white, mint, salmon][index]!, index % 2 ? 'right' : 'left', [
        line('M-17 -18C-17 -42 20 -42 20 -16C20 2 0 0 0 18', '#7772D6', 13),
        fill(ball(0, 40, 8), '#7772D6'),
      ]),
      [MIDDLE + [-130, 130, 0][index]!, [520, 500, 440][index]!],
      { start: start - 14 },
    ),
  })),
];
