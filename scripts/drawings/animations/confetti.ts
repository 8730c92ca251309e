import { ball, box, halfHeart, heart } from '../art/forms';
import { fill } from '../art/node';
import type { Node } from '../art/node';
import { coral, green, lilac, mint, salmon, yellow } from '../art/palette';
import { scatter, seeded } from '../art/scatter';
import type { Animation, Layer } from '../lottie/animation';
import { keys } from '../lottie/track';

const FRAMES = 210;
const colours = [lilac, coral, yellow, green, salmon, mint];

const piece = (index: number): Node => {
  const colour = colours[index % colours.length] ?? lilac;
  const forms = [
    box(-11, -5, 22, 10, 4),
    heart(0, 0, 11),
    halfHeart('right', -7, -11, 22),
    ball(0, 0, 6),
    box(-7, -7, 14, 14, 4),
  ];
  return fill(forms[index % forms.length] ?? '', colour);
};

const random = seeded(21);
const between = (low: number, high: number) => low + random() * (high - low);

/** Two bursts from the lower corners that cross, turn over and flutter down. */
const burst = scatter(44, 345, 430, 11).map(([left, height], index): Layer => {
  const side = index % 2 ? 1 : -1;
  const start = Math.round(between(0, 16));
  const top = start + Math.round(between(34, 50));
  // Small pieces are light: they stay in the air for longer. No two are gone at the same time.
  const end = Math.round(between(FRAMES - 90, FRAMES));
  const from: [number, number] = [187.5 + side * 200, 680];
  const peak: [number, number] = [15 + left, 20 + height];
  const drift = between(-46, 46);
  const turn = between(-420, 420);
  const flip = between(14, 34);
  const first = between(0, flip);
  const flips = Math.floor((end - start - first) / flip);
  return {
    name: `Piece ${index + 1}`,
    art: [piece(index)],
    from: start,
    to: end,
    at: keys<[number, number]>(
      [start, from, 'out'],
      [top, peak, 'fall'],
      [end, [peak[0] + drift, peak[1] + between(300, 460)]],
    ),
    rotate: keys<number>([start, 0, 'linear'], [end, turn]),
    scale: {
      // Each turns over at a pace of its own, and begins at its own angle.
      keys: Array.from({ length: flips + 1 }, (_value, count) => [
        Math.round(start + first + count * flip),
        [1, count % 2 ? -1 : 1],
      ]),
    },
    opacity: keys<number>([end - 12, 1], [end, 0]),
  };
});

export const confetti: Animation = {
  width: 375,
  height: 667,
  frames: FRAMES,
  still: 0.5,
  layers: burst,
};
