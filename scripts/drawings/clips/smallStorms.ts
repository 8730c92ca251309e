/*
 * Tells of small quarrels in five scenes, from a greeting among storm clouds to a hug in the sun;
 * the umbrella scene is imported, the others are built here. Each scene is an array of layers
 * whose keys count frames from its own start. Much of the effect rests on frames that agree across
 * layers, such as a splash at the moment a bather lands, so a changed start has to be followed
 * through its scene.
 */
import { actor } from '../animations/actor';
import { deniz } from '../art/experts';
import { ball, box, heart } from '../art/forms';
import { halfFolk } from '../art/halfFolk';
import { fill, line } from '../art/node';
import type { Node } from '../art/node';
import { coral, lilac, mint, salmon, white, yellow } from '../art/palette';
import { clothes, kim, robin } from '../art/partners';
import { teacup } from '../art/things/home';
import { cloud } from '../art/things/weather';
import type { Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import { MIDDLE, popping, thing, waving } from './film';
import type { Film } from './film';
import { shelter } from './shelter';

const FLOOR = 1010;

/** Deniz waves among the storms of the collection. */
const hello: Layer[] = [
  ...waving(deniz, {
    side: 'right',
    size: 1.2,
    at: [236, FLOOR],
    turn: 0,
    moods: [
      [0, 'happy'],
      [110, 'laughing'],
      [170, 'happy'],
    ],
  }),
  ...(
    [
      [150, 300, 0.9, 40],
      [584, 250, 1.05, 76],
      [118, 560, 0.7, 112],
    ] as const
  ).map(([x, y, size, start], index) =>
    thing(`Storm ${index}`, cloud({}, { hasBolt: true }), [x, y], { start, size, sway: 4 }),
  ),
];

/**
 * This drawing and the next two are laid out around (0, 0), because `causes` places them by their
 * middle, 12 below the centre of their disc. There the disc starts first, the drawing 6 frames
 * later and the cloud 18 frames later.
 */
const sock: Node[] = [
  fill('M-34 -74H30V2C30 22 74 22 78 50C82 78 58 84 30 82C-8 80 -34 54 -34 16Z', coral),
  fill(box(-40, -84, 76, 26, 12), salmon),
  line('M-26 -28H22M-26 -4H24', white, 10),
];
/**
 * The P is a single stroke: the arc of radius 26 spans the 52 between its top at -40 and its
 * return at 12.
 */
const parking: Node[] = [
  fill(box(-72, -72, 144, 144, 34), lilac),
  line('M-20 44V-40H8A26 26 0 0 1 8 12H-20', white, 19),
];
/**
 * The crescent comes from a second disc in the colour of the pane, so change both `#4A4290` fills
 * together. The last two shapes are the open casement, hinged on the frame's left edge at -66.
 */
const openWindow: Node[] = [
  fill(box(-66, -80, 132, 160, 12), white),
  fill(box(-52, -66, 104, 132, 6), '#4A4290'),
  fill(ball(14, -24, 24), yellow),
  fill(ball(2, -32, 21), '#4A4290'),
  fill('M-66 -80L-112 -56V98L-66 80Z', '#DAD8F5'),
  fill('M-74 -58L-102 -44V80L-74 68Z', mint),
];

/** The causes of the quarrels, each under its own cloud. */
const causes: Layer[] = (
  [
    [sock, 210, 400, 6],
    [parking, 510, 560, 56],
    [openWindow, 226, 800, 106],
  ] as const
).flatMap(([art, x, y, start], index) => [
  thing(`Disc ${index}`, fill(ball(0, 0, 142), white, 0.14), [x, y], { start }),
  thing(`Cause ${index}`, [...art], [x, y + 12], { start: start + 6, size: 1.05, sway: 3 }),
  thing(`Cloud ${index}`, cloud({}, { hasBolt: true }), [x + 84, y - 116], {
    start: start + 18,
    size: 0.62,
  }),
]);

/**
 * Height of the tea's edge: the cup is placed on it, splashes start from it, and the bathers rest
 * 158 above it, so moving it moves the scene as a whole.
 */
const RIM = 730;

/** A partner who jumps into the tea, and bobs there. */
const bather = (side: 'left' | 'right', colour: string, start: number): Layer => {
  const sign = side === 'left' ? -1 : 1;
  // The resting place, at y 572. The jump comes from 520 to the side, peaks at y 250 after 18
  // frames and dips 40 below rest at 36, then bobs by 10 every 60 frames.
  const [x, y] = [MIDDLE + sign * 5, RIM - 158];
  return {
    name: `Bather ${side}`,
    art: [halfFolk(side, colour, 'glad')],
    scale: 2.5,
    at: keys<[number, number]>(
      [start, [MIDDLE + sign * 520, 640], 'out'],
      [start + 18, [MIDDLE + sign * 230, 250], 'in'],
      [start + 36, [x, y + 40], 'out'],
      [start + 52, [x, y - 8]],
      [start + 70, [x, y]],
      [start + 130, [x, y + 10]],
      [start + 190, [x, y]],
      [start + 250, [x, y + 10]],
      [start + 310, [x, y]],
    ),
    rotate: keys<number>([start, sign * 50, 'out'], [start + 36, 0]),
  };
};

/**
 * Four drops thrown to both sides. The nearer ones fly higher: a `way` of 84 peaks at RIM - 146,
 * one of 112 at RIM - 118. They drift on to 1.4 times that distance and vanish at `start + 30`,
 * just below the rim.
 */
const splash = (x: number, start: number) =>
  [-112, -84, 84, 112].map((way, index): Layer => ({
    name: `Splash ${x} ${index}`,
    art: [fill(ball(0, 0, 13), '#D9A36B')],
    from: start,
    to: start + 30,
    at: keys<[number, number]>(
      [start, [x, RIM], 'out'],
      [start + 14, [x + way, RIM - 230 + Math.abs(way)], 'in'],
      [start + 30, [x + way * 1.4, RIM + 20]],
    ),
  }));

/**
 * The splashes at 50 and 80 are the bathers' starts, 14 and 44, plus the 36 frames until they hit
 * the tea. The hearts follow from 110, each 34 frames after the one before, spreading as they
 * rise.
 */
const tea: Layer[] = [
  ...splash(MIDDLE - 90, 50),
  ...splash(MIDDLE + 90, 80),
  bather('left', coral, 14),
  bather('right', yellow, 44),
  { name: 'Cup', art: [teacup({ scale: 2.1 })], at: [MIDDLE - 12, RIM], scale: popping(0) },
  ...[0, 1, 2].map((index): Layer => ({
    name: `Warmth ${index}`,
    art: [fill(heart(0, 0, 24), salmon)],
    from: 110 + index * 34,
    at: keys<[number, number]>(
      [110 + index * 34, [MIDDLE + (index - 1) * 70, 540], 'out'],
      [230 + index * 34, [MIDDLE + (index - 1) * 130, 280]],
    ),
    scale: popping(110 + index * 34),
    opacity: keys<number>([190 + index * 34, 1], [230 + index * 34, 0]),
  })),
];

/** Robin's usual yellow wouldn't stand out against the sun. */
const inMint = { ...robin, clothes: clothes.mint };

/**
 * Both wait 100 from MIDDLE until frame 40, then close in to 42 by frame 66. `sign` mirrors their
 * places and turns. The cloud is gone by 70, and the heart appears at 72.
 */
const hugging = (['left', 'right'] as const).flatMap(side => {
  const sign = side === 'left' ? -1 : 1;
  return actor({
    partner: side === 'left' ? kim : inMint,
    side,
    size: 0.98,
    at: keys<[number, number]>(
      [0, [MIDDLE + sign * 100, FLOOR], 'hold'],
      [40, [MIDDLE + sign * 100, FLOOR], 'out'],
      [66, [MIDDLE + sign * 42, FLOOR]],
    ),
    turn: -sign * 0.6,
    headAt: [86, -66],
    tilt: keys<number>([40, -3], [70, -13]),
    moods: [
      [0, 'happy'],
      [58, 'content'],
    ],
  });
});

const sunshine: Layer[] = [
  {
    name: 'Rays',
    art: Array.from({ length: 12 }, (_, index) => {
      // Twelve rays, 30 degrees apart, the first pointing down since cosine gives y. They run from
      // 268 to 318 around (0, 0), leaving a gap of 42 to the sun's edge at 226, and the layer
      // turns them about the sun's centre.
      const [x, y] = [Math.sin((index * Math.PI) / 6), Math.cos((index * Math.PI) / 6)];
      return line(`M${268 * x} ${268 * y}L${318 * x} ${318 * y}`, yellow, 20);
    }),
    at: [MIDDLE, 520],
    scale: popping(34),
    rotate: keys<number>([0, 0, 'linear'], [600, 100]),
  },
  { name: 'Sun', art: [fill(ball(0, 0, 226), yellow)], at: [MIDDLE, 520], scale: popping(22) },
  ...hugging,
  {
    name: 'Last cloud',
    art: [cloud({ scale: 2.4 })],
    at: keys<[number, number]>([0, [MIDDLE, 330], 'in'], [70, [1100, 270]]),
  },
  thing('Peace', fill(heart(0, 0, 40), coral), [MIDDLE, 318], { start: 72, sway: 5 }),
];

export const smallStorms: Film = { scenes: [hello, causes, shelter, tea, sunshine] };
