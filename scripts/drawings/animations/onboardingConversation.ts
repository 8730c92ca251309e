/*
 * Tells how two figures come from the sides, share three speech bubbles and end up close together
 * under a heart. The bubbles pop up one after another, then fly off at the same time and shrink
 * into the spot where the heart grows. Small hearts burst from there and stay. All the later steps
 * are counted from MEET, so the meeting can be moved as a whole within the limits set by the fixed
 * keys.
 */
import { ball, box, heart } from '../art/forms';
import { fill, line } from '../art/node';
import type { Node } from '../art/node';
import { coral, green, lilac, white, yellow } from '../art/palette';
import { kim, robin } from '../art/partners';
import { bubble } from '../art/things/messages';
import type { Animation, Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import { actor } from './actor';

/**
 * The last bubble starts at 114 and settles at 134, which has to come before it leaves at MEET -
 * 10, so this must stay above 144. The big heart's last beat ends at MEET + 64, now 240 of 262
 * frames.
 */
const MEET = 176;
const FLOOR = 488;

/**
 * Each call gives several layers, so both are spread into one flat list. The figures first stop
 * 136 apart, at 122 and 258, and close in to 51 apart, at 162 and 213, after MEET.
 */
const partners = [
  ...actor({
    partner: kim,
    side: 'left',
    size: 0.56,
    at: keys<[number, number]>(
      [0, [-120, FLOOR], 'out'],
      [30, [122, FLOOR]],
      [MEET, [122, FLOOR], 'out'],
      [MEET + 24, [162, FLOOR]],
    ),
    rotate: keys<number>([0, -14, 'out'], [30, 0], [MEET + 8, 3], [MEET + 34, 0]),
    turn: 0.5,
    headAt: [92, -64],
    tilt: keys<number>([MEET, -3], [MEET + 24, -13]),
    moods: [
      [0, 'happy'],
      [96, 'laughing'],
      [MEET + 8, 'content'],
    ],
    arms: [{ d: 'M262 150C262 224 214 268 92 244', hand: { shape: 'rest', rotate: 20 } }],
  }),
  ...actor({
    partner: robin,
    side: 'right',
    size: 0.58,
    at: keys<[number, number]>(
      [8, [500, FLOOR], 'out'],
      [38, [258, FLOOR]],
      [MEET, [258, FLOOR], 'out'],
      [MEET + 24, [213, FLOOR]],
    ),
    rotate: keys<number>([8, 14, 'out'], [38, 0], [MEET + 8, -3], [MEET + 34, 0]),
    turn: -0.5,
    headAt: [92, -72],
    tilt: keys<number>([60, -3], [68, 4], [92, -4], [MEET, -4], [MEET + 24, -10]),
    moods: [
      [0, 'happy'],
      [64, 'surprised'],
      [96, 'happy'],
      [MEET + 8, 'content'],
    ],
    arms: [{ d: 'M262 150C262 224 214 268 92 244', hand: { shape: 'rest', rotate: 20 } }],
  }),
];

const question: Node[] = [
  line('M-13 -14C-13 -32 15 -32 15 -13C15 1 0 0 0 13', white, 10),
  fill(ball(0, 30, 6), white),
];
const quiz: Node[] = [
  line('M-40 -20L-33 -13L-22 -27M-40 14L-33 21L-22 7', white, 8),
  line('M-2 -19H40M-2 15H40', white, 8),
];
/**
 * The five of a die. The dots have the same coral as the bubble, so they look like holes in the
 * white. Each pair has both numbers, so the defaults for x and y never apply; they are there for
 * the types.
 */
const game: Node[] = [
  fill(box(-27, -27, 54, 54, 13), white),
  ...[
    [-12, -12],
    [12, 12],
    [0, 0],
    [12, -12],
    [-12, 12],
  ].map(([x = 0, y = 0]) => fill(ball(x, y, 5), coral)),
];

/** Pops up, stays for a while and flies to where the two will meet. */
const bubblePop = (name: string, art: Node, at: [number, number], start: number): Layer => ({
  name,
  art: [art],
  from: start,
  to: MEET + 14,
  at: keys<[number, number]>([MEET - 10, at, 'in'], [MEET + 12, [188, 90]]),
  scale: keys<number>(
    [start, 0, 'out'],
    [start + 12, 0.96],
    [start + 20, 0.86],
    [MEET - 10, 0.86, 'in'],
    [MEET + 12, 0],
  ),
});

/**
 * The starts are 36 frames apart and a bubble needs 20 to settle, so each one rests before the
 * next pops up.
 */
const bubbles = [
  bubblePop('Question', bubble(96, 104, lilac, 'left', question), [60, 74], 42),
  bubblePop('Quiz', bubble(128, 94, green, 'right', quiz), [304, 74], 78),
  bubblePop('Game', bubble(104, 92, coral, 'left', game), [180, 46], 114),
];

/**
 * Starts to grow at MEET + 8, four frames before the bubbles have shrunk to nothing, so that one
 * passes into the other without a gap.
 */
const together: Layer = {
  name: 'Heart',
  art: [fill(heart(0, 0, 38), coral), line('M-23 -13C-22 -21 -18 -26 -12 -26', '#F9BCB9', 7)],
  at: [188, 74],
  from: MEET + 8,
  scale: keys<number>(
    [MEET + 8, 0, 'out'],
    [MEET + 24, 1.25],
    [MEET + 36, 1],
    [MEET + 50, 1.12],
    [MEET + 64, 1],
  ),
};

/**
 * Each row holds the way to go from the heart's middle, a radius and a colour. The first spark
 * ends at (188 - 112, 74 + 26) = (76, 100).
 */
const sparks = [
  [-112, 26, 13, lilac],
  [-72, -22, 11, yellow],
  [-30, -54, 9, green],
  [36, -50, 11, coral],
  [82, -16, 13, yellow],
  [124, 30, 10, green],
] as const;

/**
 * With no `to` and a last scale of 1, these stay around the heart, unlike the bubbles.
 */
const flying = sparks.map(([x, y, r, colour], index): Layer => ({
  name: `Spark ${index + 1}`,
  art: [fill(heart(0, 0, r), colour)],
  from: MEET + 14,
  at: keys<[number, number]>([MEET + 14, [188, 74], 'out'], [MEET + 46, [188 + x, 74 + y]]),
  scale: keys<number>([MEET + 14, 0, 'out'], [MEET + 30, 1.2], [MEET + 46, 1]),
}));

/** A question, a quiz and a game bring the two together. */
export const onboardingConversation: Animation = {
  width: 375,
  height: 500,
  frames: 262,
  layers: [...partners, ...bubbles, ...flying, together],
};
