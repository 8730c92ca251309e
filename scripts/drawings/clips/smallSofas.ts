/*
 * Puts together a film of five scenes, three built here and two taken from the party. Every scene
 * is a list of layers with its own frame count from 0, so timings matter within a scene and not
 * between them. Layers that belong together are tied by matching frame numbers: what lands, meets
 * or fades in one is the cue for the next.
 */
import { lou } from '../art/experts';
import { ball, heart } from '../art/forms';
import { duo, halfFolk } from '../art/halfFolk';
import { dashed, fill } from '../art/node';
import { coral, lilac, mint, salmon, white, yellow } from '../art/palette';
import { sofa } from '../art/things/home';
import type { Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import { MIDDLE, popping, swaying, thing, waving } from './film';
import type { Film } from './film';
import { nearer, party } from './party';

/**
 * Lou stands at this height and the sofa lands on it at frame 96. Its squash begins at 95, it is
 * back to 1.3 at 126, and the heart follows at 132; shift these together.
 */
const FLOOR = 1000;

/** Lou waves; the sofa drops in. */
const hello: Layer[] = [
  ...waving(lou, {
    side: 'left',
    size: 1.04,
    at: [384, FLOOR],
    turn: 0.4,
    moods: [
      [0, 'happy'],
      [100, 'laughing'],
      [170, 'content'],
    ],
  }),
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

/**
 * The second disc, smaller and moved up and left, turns the moon into a crescent, which works
 * while its colour matches what lies behind. The sofa settles by frame 30 and then breathes,
 * changing between a slightly taller and the plain scale every 60 frames.
 */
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
    // Hearts start at 50, 110, 170 and 230 and live 120 frames, so a new one appears before the
    // last has gone. Even ones drift left and odd ones right, fading over their final 40 frames.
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

/** A round track, in whose middle the halves become one heart. */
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
    // Eighths of a circle, turned by 0.4 radians. With sine for x and minus cosine for y, angle 0
    // points up and angles grow clockwise: index 0 ends about 90 right of MIDDLE, at y 406. The
    // radius of 232 keeps the hearts within the track of 288, and they burst out at 50, when the
    // halves meet.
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

/**
 * The scenes are listed in story order; `party` and `nearer` stand side by side and share their
 * garland.
 */
export const smallSofas: Film = { scenes: [hello, party, nearer, evening, endless] };
