import { halfHeart, oval } from './forms';
import { fill, group, line } from './node';
import type { Placing } from './node';
import { ink } from './palette';

const mouths = {
  glad: 'M-9 12Q0 22 9 12',
  sad: 'M-8 18Q0 10 8 18',
  puzzled: 'M-8 15Q-3 10 1 15T9 14',
} as const;

/** In small pictures the halves themselves stand for the two: a half, 100 high, with a face. */
export function halfFolk(
  side: 'left' | 'right',
  colour: string,
  mood: keyof typeof mouths,
  placing: Placing = {},
) {
  const x = side === 'left' ? -34 : 34;
  return group(
    [
      fill(halfHeart(side, 0, 0, 100), colour),
      group(
        [
          fill(oval(-11, 0, 3.6, 4.6), ink),
          fill(oval(11, 0, 3.6, 4.6), ink),
          line(mouths[mood], ink, 4),
        ],
        { at: [x, 36] },
      ),
    ],
    placing,
  );
}
