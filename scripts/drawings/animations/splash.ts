/*
 * Brings the two halves of the logo together, lets them beat, and then throws out small hearts
 * while the name rises letter by letter. Both halves come from the same right-hand outline; the
 * left one is smaller and is mirrored by a negative x in each of its scale keys. The halves settle
 * at frame 44, and the beat and the sparks start at 46.
 */
import { logoHalves } from '@/components/logoHalves';

import { heart } from '../art/forms';
import { fill, moved } from '../art/node';
import { coral, mint, white, yellow } from '../art/palette';
import { singleLetters } from '../logos/letters';
import type { Animation, Layer } from '../lottie/animation';
import { keys } from '../lottie/track';

const SIZE = 150;
/**
 * The outline is 100 high, so a height of 150 gives a scale of 1.5, and the left half becomes 79.5
 * high. The origins at y 75 and 40 are the middles of those heights and must change with them.
 */
const half = (height: number) => moved(logoHalves.right.d, { scale: height / 100 });

/** The halves come from both sides, meet, and beat once. They fade in, as the picture's edge would cut them. */
const left: Layer = {
  name: 'Left half',
  art: [fill(half(0.53 * SIZE), white)],
  origin: [0, 40],
  at: keys<[number, number]>([4, [70, 300], 'out'], [34, [124, 226], 'smooth'], [44, [112, 226]]),
  rotate: keys<number>([4, -130, 'out'], [34, 8], [44, 0]),
  scale: keys<[number, number]>([46, [-1, 1], 'out'], [56, [-1.16, 1.16]], [72, [-1, 1]]),
  opacity: keys<number>([4, 0], [16, 1]),
};

/**
 * Goes 11 too far, to 128, and comes back to 139 as the left half also draws back.
 */
const right: Layer = {
  name: 'Right half',
  art: [fill(half(SIZE), mint)],
  origin: [0, 75],
  at: keys<[number, number]>([0, [220, 120], 'out'], [34, [128, 215], 'smooth'], [44, [139, 215]]),
  rotate: keys<number>([0, 150, 'out'], [34, -6], [44, 0]),
  scale: keys<number>([46, 1, 'out'], [58, 1.12], [76, 1]),
  opacity: keys<number>([0, 0], [12, 1]),
};

const sparks: [number, number, number, string][] = [
  [-78, -86, 9, yellow],
  [-34, -122, 7, coral],
  [40, -126, 10, white],
  [104, -90, 8, coral],
  [128, -22, 7, yellow],
  [-104, -22, 7, mint],
];

const flying = sparks.map(([x, y, r, colour], index): Layer => ({
  name: `Spark ${index + 1}`,
  art: [fill(heart(0, 0, r), colour)],
  at: keys<[number, number]>([46, [138, 220], 'out'], [80, [138 + x, 220 + y]]),
  scale: keys<number>([46, 0, 'out'], [60, 1.2], [84, 0]),
  from: 46,
  to: 86,
}));

/**
 * The outlines already have their places in the word, so the movement ends at [0, 0], not at a
 * position.
 */
const letters = singleLetters('twained', 'fredoka', { left: 56, right: 244, baseline: 374 }).map(
  (d, index): Layer => {
    // With seven letters the last one starts at 50 + 18 = 68 and settles at 86, just as the sparks
    // end.
    const start = 50 + index * 3;
    return {
      name: `Letter ${index + 1}`,
      art: [fill(d, white)],
      from: start,
      at: keys<[number, number]>([start, [0, 34], 'out'], [start + 18, [0, 0]]),
      opacity: keys<number>([start, 0], [start + 10, 1]),
    };
  },
);

export const splash: Animation = {
  width: 300,
  height: 500,
  frames: 112,
  layers: [...flying, left, right, ...letters],
};
