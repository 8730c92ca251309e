/*
 * Draws a looping fire from three flames inside each other, with small sparks rising beside them.
 * All the flames use one outline formula and one cycle of wind, but each starts the cycle at
 * another moment, so they don't sway as one. Each flame is a layer that morphs between ready-made
 * outlines.
 */
import { ball } from '../art/forms';
import { fill } from '../art/node';
import { coral, fandango, yellow } from '../art/palette';
import type { Animation, Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import type { Key } from '../lottie/track';

const FRAMES = 96;

/** A flame about (0, 0), 2 high, its tip blown to `wind`; `lick` moves the small tongue at its side. */
const flame = (size: number, wind: number, lick: number) => {
  const at = (x: number, y: number) => `${(x * size).toFixed(1)} ${(y * size).toFixed(1)}`;
  // Wind and lick move points but never add or remove a curve. Every outline therefore has the
  // same commands in the same order, which lets one morph into the next point by point.
  return (
    `M${at(0, 1)}C${at(-0.5, 1)} ${at(-0.8, 0.66)} ${at(-0.8, 0.2)}` +
    `C${at(-0.8, -0.1)} ${at(-0.68, -0.34 + lick)} ${at(-0.46, -0.56 + lick)}` +
    `C${at(-0.4, -0.38)} ${at(-0.32, -0.28)} ${at(-0.2, -0.22)}` +
    `C${at(-0.22, -0.6)} ${at(-0.06 + wind * 0.5, -0.86)} ${at(0.12 + wind, -1.04)}` +
    `C${at(0.2 + wind * 0.4, -0.66)} ${at(0.8, -0.34)} ${at(0.8, 0.2)}` +
    `C${at(0.8, 0.66)} ${at(0.5, 1)} ${at(0, 1)}Z`
  );
};

/** Flickers and comes back to where it began, so that it can loop. */
const flickering = (size: number, late: number): { keys: Key<string>[] } => {
  const moments: [wind: number, lick: number][] = [
    [0, 0],
    [0.14, -0.08],
    [-0.04, 0.1],
    [-0.16, -0.04],
    [0.06, 0.08],
    [0, 0],
  ];
  return {
    keys: moments.map((_moment, index) => {
      // The first and last moments stay at rest for the loop, and only the four between them are
      // rotated. With `late` 1, index 1 takes moment 2 and index 4 wraps round to moment 1.
      const [wind, lick] =
        index === 0 || index === 5 ? [0, 0] : (moments[((index + late - 1) % 4) + 1] ?? [0, 0]);
      // Five steps over 96 frames fall on 0, 19, 38, 58, 77 and 96.
      return [Math.round((index * FRAMES) / 5), flame(size, wind, lick)];
    }),
  };
};

const burning = (name: string, colour: string, size: number, y: number, late: number): Layer => ({
  name,
  at: [150, y],
  morph: { colour, outlines: flickering(size, late) },
});

/**
 * The last spark starts at 62 and ends at 96, exactly with the loop; a later start would be cut
 * off.
 */
const sparks = [
  [64, 150, 7, 0],
  [232, 130, 6, 26],
  [96, 70, 5, 48],
  [214, 60, 6, 62],
].map(([x = 0, y = 0, r = 0, start = 0], index): Layer => ({
  name: `Spark ${index + 1}`,
  art: [fill(ball(0, 0, r), yellow)],
  from: start,
  to: start + 34,
  at: keys<[number, number]>([start, [x, y], 'out'], [start + 34, [x + 8, y - 56]]),
  scale: keys<number>([start, 0, 'out'], [start + 10, 1], [start + 34, 0]),
}));

/** Burns behind the number of days, which covers its middle. */
export const streakFire: Animation = {
  width: 300,
  height: 300,
  frames: FRAMES,
  layers: [
    burning('Outer flame', fandango, 144, 152, 0),
    burning('Middle flame', coral, 112, 180, 1),
    burning('Inner flame', yellow, 84, 204, 2),
    ...sparks,
  ],
};
