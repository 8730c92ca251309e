import { actor } from '../animations/actor';
import { lou } from '../art/experts';
import { arm } from '../art/figure';
import { ball, heart } from '../art/forms';
import { duo, halfFolk } from '../art/halfFolk';
import { dashed, fill, line } from '../art/node';
import { coral, green, lilac, mint, salmon, teal, white, yellow } from '../art/palette';
import { sofa } from '../art/things/home';
import { bubble } from '../art/things/messages';
import { armsThat } from '../art/together';
import type { Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import { hopping, MIDDLE, popping, swaying, thing } from './film';
import type { Film } from './film';

const FLOOR = 1000;

const body = actor({
  partner: lou,
  side: 'left',
  size: 1.04,
  at: [384, FLOOR],
  turn: 0.4,
  headAt: [143, -70],
  tilt: swaying(3),
  moods: [
    [0, 'happy'],
    [100, 'laughing'],
    [170, 'content'],
  ],
});

/** Lou waves; the sofa drops in. */
const hello: Layer[] = [
  ...body,
  {
    name: 'Wave',
    parent: body[0],
    art: [arm(lou, lou.clothes, armsThat.cheer)],
    origin: [256, 160],
    at: [256, 160],
    rotate: swaying(8, 44, 4),
  },
  {
    name: 'Sofa',
    art: [sofa([])],
    origin: [0, 160],
    at: keys<[number, number]>([70, [530, -80], 'in'], [96, [530, FLOOR]]),
    scale: keys<[number, number]>(
      [95, [1.3, 1.3], 'out'],
      [102, [1.46, 1.1]],
      [114, [1.25, 1.36]],
      [126, [1.3, 1.3]],
    ),
  },
  thing('Soft spot', fill(heart(0, 0, 38), coral), [530, 650], { start: 132, sway: 6 }),
];

const lights = Array.from({ length: 9 }, (_, index): Layer => {
  const x = -10 + index * 92;
  const colour = [yellow, mint, coral][index % 3] ?? yellow;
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

/** The others dance in pairs; only the two stand far apart. */
const party: Layer[] = [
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

const STEPS = [26, 86, 146];

/** With every question they hop a little nearer. */
const nearer: Layer[] = [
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

const evening: Layer[] = [
  thing('Moon', [fill(ball(0, 0, 70), yellow)], [560, 300], { start: 8 }),
  thing('Night', [fill(ball(0, 0, 63), '#BD2D80')], [532, 280], { start: 8 }),
  ...(
    [
      [130, 260],
      [250, 350],
      [400, 240],
      [90, 440],
      [620, 470],
    ] as const
  ).map(([x, y], index): Layer => ({
    name: `Star ${index}`,
    art: [fill(ball(0, 0, 9), yellow)],
    at: [x, y],
    from: 20 + index * 8,
    scale: swaying(0.35, 70 + index * 10, 1),
  })),
  {
    name: 'Sofa',
    art: [sofa([duo(['tender', 'tender'], { at: [0, -56], scale: 1.5 }, { gap: 0, lean: 3 })])],
    origin: [0, 160],
    at: [MIDDLE, 990],
    scale: keys<[number, number]>(
      [0, [1.8, 1.8], 'out'],
      [16, [2.1, 1.9]],
      [30, [2, 2]],
      ...[90, 150, 210, 270, 330, 390].map((frame, index): [number, [number, number]] => [
        frame,
        index % 2 ? [2, 2] : [1.985, 2.03],
      ]),
    ),
  },
  ...[0, 1, 2, 3].map((index): Layer => {
    const start = 50 + index * 60;
    return {
      name: `Heart ${index}`,
      art: [fill(heart(0, 0, 26), index % 2 ? coral : salmon)],
      from: start,
      at: keys<[number, number]>(
        [start, [MIDDLE, 540], 'out'],
        [start + 120, [MIDDLE + (index % 2 ? 70 : -70), 330]],
      ),
      scale: popping(start),
      opacity: keys<number>([start + 80, 1], [start + 120, 0]),
    };
  }),
];

/** A round track has no end; in its middle the halves become one heart. */
const endless: Layer[] = [
  {
    name: 'Track',
    art: [dashed(ball(0, 0, 288), white, 13)],
    at: [MIDDLE, 620],
    scale: popping(0),
    rotate: keys<number>([0, 0, 'linear'], [600, 160]),
  },
  ...([-1, 1] as const).map((sign): Layer => ({
    name: `Half ${sign}`,
    art: [halfFolk(sign < 0 ? 'left' : 'right', sign < 0 ? coral : yellow, 'tender')],
    at: keys<[number, number]>(
      [0, [MIDDLE + sign * 90, 494], 'out'],
      [24, [MIDDLE + sign * 70, 494], 'in'],
      [50, [MIDDLE + sign * 5, 494]],
    ),
    scale: keys<number>(
      [50, 2.5, 'out'],
      [62, 2.8],
      [78, 2.5],
      [110, 2.5, 'out'],
      [122, 2.7],
      [138, 2.5],
    ),
  })),
  ...Array.from({ length: 8 }, (_, index): Layer => {
    const angle = (index * Math.PI) / 4 + 0.4;
    return {
      name: `Spark ${index}`,
      art: [fill(heart(0, 0, 24), [salmon, mint, lilac, yellow][index % 4]!)],
      from: 50,
      at: keys<[number, number]>(
        [50, [MIDDLE, 600], 'out'],
        [90, [MIDDLE + 232 * Math.sin(angle), 620 - 232 * Math.cos(angle)]],
      ),
      scale: popping(50),
    };
  }),
];

export const smallSofas: Film = { scenes: [hello, party, nearer, evening, endless] };
