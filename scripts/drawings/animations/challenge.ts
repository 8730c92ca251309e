import { ball, halfHeart, heart } from '../art/forms';
import { fill, group, line } from '../art/node';
import { coral, green, lilac, mint, salmon, white, yellow } from '../art/palette';
import { seeded } from '../art/scatter';
import type { Animation, Layer } from '../lottie/animation';
import { keys } from '../lottie/track';

const RING = 'M60 10A50 50 0 1 1 59.99 10';
const STAR =
  'M0 -22C2 -22 4 -21 5 -18L9 -9L18 -8C23 -7 24 -3 21 0L14 6L16 15C17 20 13 22 9 20L0 15L-9 20C-13 22 -17 20 -16 15L-14 6L-21 0C-24 -3 -23 -7 -18 -8L-9 -9L-5 -18C-4 -21 -2 -22 0 -22Z';

/** The frame number is the progress in percent; what follows celebrates the last one. */
export const challengeProgress: Animation = {
  width: 120,
  height: 120,
  frames: 181,
  layers: [
    { name: 'Track', art: [line(RING, '#DAD7FA', 13)] },
    {
      name: 'Progress',
      art: [line(RING, lilac, 13)],
      opacity: keys<number>([0, 0, 'hold'], [1, 1]),
      drawn: keys<number>([0, 0, 'linear'], [100, 1]),
    },
    {
      name: 'Star',
      art: [fill(STAR, yellow)],
      at: [60, 61],
      scale: keys<number>([100, 1.15], [112, 1.4, 'in'], [124, 0]),
      rotate: keys<number>([100, 0], [124, 140]),
    },
    {
      name: 'Done',
      art: [fill(ball(0, 0, 56.5), green)],
      at: [60, 60],
      scale: keys<number>([114, 0, 'out'], [136, 1.06], [148, 1]),
    },
    {
      name: 'Check',
      art: [line('M-20 2L-6 16L22 -14', white, 13)],
      at: [60, 60],
      opacity: keys<number>([0, 0, 'hold'], [134, 1]),
      drawn: keys<number>([134, 0, 'out'], [160, 1]),
    },
  ],
};

const colours = [coral, yellow, lilac, green, salmon];
const onCircle = (angle: number, r: number): [number, number] => [
  150 + r * Math.cos(angle),
  150 + r * Math.sin(angle),
];

/** Hearts and dots that fly outwards between two radii, and vanish. */
const burst = (count: number, start: number, from: number, to: number, seed: number): Layer[] => {
  const random = seeded(seed);
  return Array.from({ length: count }, (_, index) => {
    const angle = ((index + random() * 0.6) / count) * 2 * Math.PI;
    const colour = colours[index % colours.length] ?? coral;
    const begin = start + Math.round(random() * 8);
    const end = begin + 44 + Math.round(random() * 14);
    return {
      name: `Burst ${index + 1}`,
      art: [index % 3 ? fill(ball(0, 0, 6), colour) : fill(heart(0, 0, 10), colour)],
      from: begin,
      to: end,
      at: keys<[number, number]>(
        [begin, onCircle(angle, from), 'out'],
        [end, onCircle(angle, to - random() * 16)],
      ),
      scale: keys<number>([begin, 0, 'out'], [begin + 12, 1.2], [end, 0]),
    };
  });
};

/** Both stems grow from the foot of the wreath, where a heart holds them together. */
const stems = ([-1, 1] as const).map((side): Layer => {
  const [x, y] = onCircle(Math.PI / 2 + side * 2.55, 112);
  return {
    name: side < 0 ? 'Right stem' : 'Left stem',
    art: [line(`M150 262A112 112 0 0 ${side < 0 ? 0 : 1} ${x} ${y}`, green, 6)],
    drawn: keys<number>([0, 0, 'out'], [46, 1]),
  };
});

const knot: Layer = {
  name: 'Knot',
  art: [fill(heart(0, 0, 17), coral)],
  at: [150, 264],
  scale: keys<number>([30, 0, 'out'], [44, 1.2], [54, 1]),
};

/** Two leaves at a time, from the foot of the wreath upwards, in turn outside and inside of the stem. */
const wreath = Array.from({ length: 9 }, (_, index) =>
  ([-1, 1] as const).map((side): Layer => {
    const angle = Math.PI / 2 + side * (0.34 + index * 0.27);
    const start = 4 + index * 4;
    const outside = index % 2 ? -1 : 1;
    return {
      name: `Leaf ${side < 0 ? 'right' : 'left'} ${index + 1}`,
      art: [fill(halfHeart(side < 0 ? 'right' : 'left', 0, -34, 34), index % 2 ? mint : green)],
      at: onCircle(angle, 112 + outside * 3),
      rotate: (angle * 180) / Math.PI + 90 + side * (90 - outside * 38),
      scale: keys<number>([start, 0, 'out'], [start + 14, 1.2], [start + 24, 1]),
    };
  }),
).flat();

/** A wreath grows round the number that is counted up in the middle, which stays free. */
export const challengeComplete: Animation = {
  width: 300,
  height: 300,
  frames: 110,
  layers: [...stems, ...wreath, knot, ...burst(20, 34, 84, 146, 5)],
};

const rays = group(
  Array.from({ length: 12 }, (_, index) =>
    group([fill('M-3 -40L-21 -136Q0 -152 21 -136L3 -40Z', index % 2 ? yellow : '#FFF1B3')], {
      rotate: index * 30,
    }),
  ),
);

/** Rays open behind the badge and hearts fly out from under it. */
export const challengeReward: Animation = {
  width: 300,
  height: 300,
  frames: 110,
  layers: [
    {
      name: 'Rays',
      art: [rays],
      at: [150, 150],
      scale: keys<number>([0, 0.4, 'out'], [28, 1.04], [40, 1]),
      rotate: keys<number>([0, -40, 'out'], [110, 12]),
      opacity: keys<number>([0, 0], [10, 1]),
    },
    ...burst(22, 8, 70, 148, 9),
  ],
};
