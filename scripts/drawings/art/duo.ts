import { halfFolk } from './halfFolk';
import type { Placing } from './node';
import { group } from './node';
import { coral, yellow } from './palette';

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
