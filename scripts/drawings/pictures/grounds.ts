/*
 * Makes two tall grounds and a strip of confetti, all worked out once when the module loads. A
 * ground is a base colour with five large half hearts over it, which pick their tone by index, so
 * the order of the three tones matters: the first two are used twice, the last once.
 */
import { box, halfHeart, heart } from '../art/forms';
import { fill, group, type Node, line } from '../art/node';
import { coral, green, lilac, mint, salmon, yellow } from '../art/palette';
import { scatter } from '../art/scatter';
import type { Picture } from './picture';

/** Large halves of the mark, tone on tone, that leave the middle calm for a card. */
const ground = (base: string, tones: [string, string, string]): Picture => ({
  width: 750,
  height: 1624,
  art: [
    fill(box(0, 0, 750, 1624), base),
    ...(
      [
        [-210, 40, 620, -14, 0, 'right'],
        [760, -120, 560, 16, 1, 'left'],
        [690, 560, 620, -10, 2, 'left'],
        [-60, 900, 700, 12, 1, 'right'],
        [800, 1180, 640, 20, 0, 'left'],
      ] as [number, number, number, number, 0 | 1 | 2, 'left' | 'right'][]
    ).map(([x, y, height, rotate, tone, side]): Node =>
      group([fill(halfHeart(side, 0, 0, height), tones[tone])], { at: [x, y], rotate }),
    ),
  ],
});

export const streakGround = ground('#857FF0', ['#9690F3', '#7772D6', '#A39EF5']);
export const gameGround = ground('#7BB7BD', ['#8CC4C9', '#69A5AC', '#9BCFD3']);

/**
 * Colours go round in sixes and forms in fours, so the pairs of the two repeat after 12 pieces;
 * another number of either changes that mix.
 */
const colours = [lilac, coral, yellow, green, salmon, mint];

const pieces: Node[] = scatter(76, 714, 440).map(([left, top], index) => {
  const [x, y] = [left + 18, top + 14];
  const colour = colours[index % colours.length]!;
  const size = 1 - y / 900;
  const forms = [
    fill(heart(0, 0, 13), colour),
    fill(box(-12, -5, 24, 10, 5), colour),
    line('M-14 0Q-7 -12 0 0T14 0', colour, 6),
    fill(halfHeart('right', -7, -12, 24), colour),
  ];
  // Pieces are full down to y 115, then fade as they shrink: at y 450 the scale is 0.5 and the
  // opacity about 0.27.
  return group([forms[index % forms.length]!], {
    at: [x, y],
    rotate: (index * 47) % 360,
    scale: size,
    opacity: Math.min(1, 1.25 - y / 460),
  });
});

/** Falls across the top of a card and thins out downwards. */
export const confettiStrip: Picture = { width: 750, height: 467, art: pieces };
