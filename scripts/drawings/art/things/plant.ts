import { halfHeart } from '../forms';
import { fill, group, line } from '../node';
import type { Node, Placing } from '../node';
import { coral, green, mint } from '../palette';

const STEM = '#5FA57C';
const LIGHT = '#94CFAC';

/** Two leaves that sprout from the stem at (0, y): the halves of a heart, opened. */
const leaves = (y: number, height: number): Node[] => [
  group([fill(halfHeart('left', 0, -height, height), green)], { at: [-2, y], rotate: -52 }),
  group([fill(halfHeart('right', 0, -height, height), LIGHT)], { at: [2, y], rotate: 52 }),
];

/** A young plant that stands on (0, 0), 330 high, with a heart for its flower. */
export const plant = (placing: Placing = {}) =>
  group(
    [
      line('M0 -80V-250', STEM, 12),
      ...leaves(-112, 92),
      ...leaves(-176, 66),
      fill(halfHeart('left', -3, -336, 96), coral),
      fill(halfHeart('right', 3, -336, 96), '#F8A9A4'),
      fill('M-76 -90H76L60 -14Q57 0 42 0H-42Q-57 0 -60 -14Z', mint),
      fill(
        'M-86 -98Q-86 -108 -76 -108H76Q86 -108 86 -98V-82Q86 -72 76 -72H-76Q-86 -72 -86 -82Z',
        '#AEDFC2',
      ),
    ],
    placing,
  );
