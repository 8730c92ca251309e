import { box, halfHeart, heart } from '../art/forms';
import { fill, group, line } from '../art/node';
import type { Node } from '../art/node';
import { coral, green, lilac, mint, salmon, yellow } from '../art/palette';
import { scatter } from '../art/scatter';
import type { Picture } from './picture';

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
  return group([forms[index % forms.length]!], {
    at: [x, y],
    rotate: (index * 47) % 360,
    scale: size,
    opacity: Math.min(1, 1.25 - y / 460),
  });
});

/** Falls across the top of a card and thins out downwards. */
export const confettiStrip: Picture = { width: 750, height: 467, art: pieces };
