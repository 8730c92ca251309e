/*
 * Plays a short scene in which one figure rises into view, taps the other, and both drop away
 * again. Nearly every reaction is timed from one shared moment: the lean, the second figure's
 * start, the lines of the ding and the hearts that follow. Two `actor` calls give lists of layers,
 * which are spread into the animation with the ding and the hearts.
 */
import { heart } from '../art/forms';
import { fill, line } from '../art/node';
import { coral, lilac, mint, yellow } from '../art/palette';
import { kim, robin } from '../art/partners';
import type { Animation, Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import { actor } from './actor';

const FLOOR = 452;
const BELOW = 850;
/**
 * The fixed keys at 44 and 128 stay in order with the keys counted from here only while this is
 * above 44 and below 102. The last heart ends at TOUCH + 88, now 146 of 152 frames, so 64 is the
 * latest value that lets it finish.
 */
const TOUCH = 58;

/** Kim leans over and taps Robin, who turns round and is glad. */
const nudging = actor({
  partner: kim,
  side: 'left',
  size: 0.64,
  at: keys<[number, number]>(
    [0, [196, BELOW], 'out'],
    [26, [196, FLOOR]],
    [44, [196, FLOOR], 'in'],
    [TOUCH, [208, FLOOR], 'out'],
    [TOUCH + 22, [222, FLOOR]],
    [128, [222, FLOOR], 'in'],
    [150, [222, BELOW]],
  ),
  rotate: keys<number>([44, 0], [TOUCH, 4, 'out'], [TOUCH + 26, 0]),
  turn: 0.5,
  headAt: [98, -64],
  tilt: keys<number>([44, -4], [TOUCH, -12]),
  moods: [
    [0, 'happy'],
    [TOUCH, 'laughing'],
  ],
  arms: [{ d: 'M262 156C258 262 170 268 66 216', hand: { shape: 'rest', rotate: 24 } }],
  // Taps twice.
  reach: keys<[number, number]>(
    [36, [0, 0], 'in'],
    [TOUCH - 8, [-104, -26], 'out'],
    [TOUCH - 2, [-58, -16], 'in'],
    [TOUCH + 4, [-112, -28], 'out'],
    [TOUCH + 26, [0, 0]],
  ),
});

/**
 * The tap pushes Robin from 300 to 312, then he swings to 278, nearer to Kim than before.
 */
const nudged = actor({
  partner: robin,
  side: 'right',
  size: 0.66,
  at: keys<[number, number]>(
    [6, [300, BELOW], 'out'],
    [32, [300, FLOOR]],
    [TOUCH, [300, FLOOR], 'out'],
    [TOUCH + 9, [312, FLOOR]],
    [TOUCH + 26, [278, FLOOR]],
    [128, [278, FLOOR], 'in'],
    [150, [284, BELOW]],
  ),
  rotate: keys<number>([TOUCH, 0, 'out'], [TOUCH + 9, 11], [TOUCH + 22, -4], [TOUCH + 34, 0]),
  turn: -0.4,
  headAt: [100, -72],
  tilt: keys<number>([TOUCH, 6], [TOUCH + 10, 4], [TOUCH + 28, -10]),
  moods: [
    [0, 'happy'],
    [TOUCH + 1, 'surprised'],
    [TOUCH + 22, 'content'],
  ],
});

/**
 * Starts to fade two frames before it is fully grown, and is gone exactly when the layer ends.
 */
const ding: Layer = {
  name: 'Ding',
  art: [line('M-30 -6L-46 -18M0 -18V-40M30 -6L46 -18', yellow, 8)],
  at: [256, 74],
  from: TOUCH,
  to: TOUCH + 26,
  scale: keys<number>([TOUCH, 0.3, 'out'], [TOUCH + 14, 1.1]),
  opacity: keys<number>([TOUCH + 12, 1], [TOUCH + 26, 0]),
};

/**
 * Each row holds a sideways position, a radius, a delay in frames and a colour.
 */
const rising = [
  [222, 15, 0, coral],
  [266, 20, 6, lilac],
  [300, 12, 12, yellow],
  [196, 11, 16, mint],
  [244, 16, 22, coral],
] as const;

/**
 * The position is spread 2.8 times around 246: 222 ends at 250 - 67.2 = 182.8, and 300 at 401.2.
 * Each later heart stops 9 lower.
 */
const hearts = rising.map(([x, r, wait, colour], index): Layer => {
  const start = TOUCH + 20 + wait;
  return {
    name: `Heart ${index + 1}`,
    art: [fill(heart(0, 0, r), colour)],
    from: start,
    to: start + 46,
    at: keys<[number, number]>(
      [start, [250, 110], 'out'],
      [start + 46, [250 + (x - 246) * 2.8, 16 + index * 9]],
    ),
    scale: keys<number>([start, 0, 'out'], [start + 12, 1.1], [start + 46, 0.9]),
    opacity: keys<number>([start + 30, 1], [start + 46, 0]),
  };
});

export const nudge: Animation = {
  width: 500,
  height: 400,
  frames: 152,
  still: 0.65,
  layers: [...nudged, ...nudging, ding, ...hearts],
};
