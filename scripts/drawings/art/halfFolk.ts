import { halfHeart, oval } from './forms';
import { fill, group, line, type Placing } from './node';
import { ink, coral, yellow } from './palette';

const mouths = {
  glad: 'M-9 12Q0 22 9 12',
  sad: 'M-8 18Q0 10 8 18',
  puzzled: 'M-8 15Q-3 10 1 15T9 14',
  tender: 'M-7 13Q0 19 7 13',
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
          ...[-11, 11].map(eye =>
            mood === 'tender'
              ? line(`M${eye - 5} 1Q${eye} -5 ${eye + 5} 1`, ink, 3.4)
              : fill(oval(eye, 0, 3.6, 4.6), ink),
          ),
          line(mouths[mood], ink, 4),
        ],
        { at: [x, 36] },
      ),
    ],
    placing,
  );
}

type Mood = Parameters<typeof halfFolk>[2];

/** The two halves side by side, 144 wide and 100 high with the default gap; their middle top is (0, 0). */
export const duo = (
  moods: [left: Mood, right: Mood],
  placing: Placing = {},
  { gap = 4, lean = 0 }: { gap?: number; lean?: number } = {},
) =>
  group(
    [
      halfFolk('left', coral, moods[0], { at: [-gap / 2, 0], rotate: lean }),
      halfFolk('right', yellow, moods[1], { at: [gap / 2, 0], rotate: -lean }),
    ],
    placing,
  );
