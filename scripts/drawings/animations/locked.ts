/*
 * Animates a white padlock that hops up 2.5 units, then shakes with swings that mostly shrink
 * until it stands still. The padlock is drawn on a 24-unit grid, and its parent layer enlarges it
 * to the 48 by 48 picture.
 */
import { box } from '../art/forms';
import { fill } from '../art/node';
import { white } from '../art/palette';
import type { Animation, Layer } from '../lottie/animation';
import { keys } from '../lottie/track';

const shackle = 'M7 11V8A5 5 0 0 1 17 8V11H14.8V8A2.8 2.8 0 0 0 9.2 8V11Z';

const frame: Layer = {
  name: 'Frame',
  art: [{ d: box(0, 0, 24, 24) }],
  origin: [12, 12],
  at: [24, 24],
  scale: 2,
};

/**
 * The rotation is back at 0 by frame 66, so the lock rests upright until frame 70.
 */
const padlock: Layer = {
  name: 'Padlock',
  parent: frame,
  art: [fill(shackle + box(4.5, 10.5, 15, 11, 2.6), white)],
  // It turns about its foot.
  origin: [12, 21],
  at: keys<[number, number]>([0, [12, 21], 'out'], [10, [12, 18.5], 'in'], [20, [12, 21]]),
  rotate: keys<number>(
    [10, 0],
    [18, -15],
    [26, 15],
    [34, -12],
    [42, 9],
    [50, -5],
    [58, 2],
    [66, 0],
  ),
};

export const locked: Animation = { width: 48, height: 48, frames: 70, layers: [frame, padlock] };
