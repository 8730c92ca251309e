import { halfHeart, heart } from '../art/forms';
import { fill, group } from '../art/node';
import type { Node } from '../art/node';
import { coral, lilac, mint, salmon, yellow } from '../art/palette';
import { scatter, seeded } from '../art/scatter';
import type { Animation, Layer } from '../lottie/animation';
import { keys } from '../lottie/track';

const FRAMES = 190;
/** The frame that is shown when nothing may move. */
const STILL = 0.36 * FRAMES;
const RISE = 6.6;

const colours = [coral, lilac, salmon, yellow, mint, coral];

const form = (index: number, r: number): Node => {
  const colour = colours[index % colours.length] ?? coral;
  if (index % 4 !== 3) return fill(heart(0, 0, r), colour);
  // Every fourth heart has two colours.
  return group([
    fill(halfHeart('left', -r * 0.04, -r, 2 * r), coral),
    fill(halfHeart('right', r * 0.04, -r, 2 * r), yellow),
  ]);
};

const random = seeded(7);

/** Each heart is placed where it belongs in the still picture; from there its way is counted back and on. */
const rising = scatter(30, 335, 640, 3).map(([left, top], index): Layer => {
  const [x, y] = [left + 20, top + 40];
  const r = 9 + random() * 15;
  const speed = RISE * (0.8 + random() * 0.4);
  const sway = (random() - 0.5) * 50;
  const start = Math.max(0, Math.round(STILL - (707 - y) / speed));
  const end = Math.min(FRAMES, Math.round(STILL + (y + 40) / speed));
  const yAt = (frame: number) => y - (frame - STILL) * speed;
  const middle = Math.round((start + end) / 2);
  return {
    name: `Heart ${index + 1}`,
    art: [form(index, r)],
    from: start,
    to: end,
    at: keys<[number, number]>(
      [start, [x - sway, yAt(start)], 'linear'],
      [middle, [x + sway, yAt(middle)], 'linear'],
      [end, [x - sway, yAt(end)]],
    ),
    rotate: keys<number>([start, -sway / 2], [middle, sway / 2], [end, -sway / 2]),
    opacity: keys<number>([start, 0], [start + 8, 1], [Math.max(start + 9, end - 22), 1], [end, 0]),
  };
});

export const hearts: Animation = {
  width: 375,
  height: 667,
  frames: FRAMES,
  still: 0.36,
  layers: rising,
};
