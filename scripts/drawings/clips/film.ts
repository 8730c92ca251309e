import { actor } from '../animations/actor';
import { arm } from '../art/figure';
import type { Node } from '../art/node';
import type { Partner } from '../art/partners';
import { armsThat } from '../art/together';
import type { Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import type { Key } from '../lottie/track';

/** Tall phones cut off 40 at each side, small ones 80 above and below; the player's controls lie there too. */
export const [WIDTH, HEIGHT] = [720, 1440];
export const MIDDLE = WIDTH / 2;

/** One scene for each sentence. Their frames are those of animations, 60 a second, and begin at 0. */
export interface Film {
  scenes: Layer[][];
}

/** The longest time that a sentence takes, in frames. */
const LONGEST = 600;

/** A rotation to and fro, until the scene ends. */
export const swaying = (amount: number, every = 150, middle = 0) =>
  keys<number>(
    ...Array.from({ length: (2 * LONGEST) / every }, (_, index): Key<number> => [
      (index * every) / 2,
      middle + (index % 2 ? amount : -amount),
    ]),
  );

/** The scale of a layer that appears with one small overshoot. */
export const popping = (start: number, size = 1) =>
  keys<number>([start, 0, 'out'], [start + 14, size * 1.12], [start + 24, size]);

/** A layer that pops up and stays in its place. */
export const thing = (
  name: string,
  art: Node | Node[],
  at: [number, number],
  { start = 0, size = 1, sway = 0 }: { start?: number; size?: number; sway?: number } = {},
): Layer => ({
  name,
  art: [art].flat(),
  at,
  from: start,
  scale: popping(start, size),
  ...(sway && { rotate: swaying(sway) }),
});

/** Hops from place to place, each time in an arc; every hop begins at its frame. */
export function hopping(first: [number, number], ...hops: [start: number, to: [number, number]][]) {
  const list: Key<[number, number]>[] = [[0, first, 'hold']];
  let from = first;
  for (const [start, to] of hops) {
    const top = Math.min(from[1], to[1]) - 90;
    list.push(
      [start, from, 'out'],
      [start + 13, [(from[0] + to[0]) / 2, top], 'in'],
      [start + 26, to, 'out'],
      [start + 32, [to[0], to[1] + 14]],
      [start + 42, to, 'hold'],
    );
    from = to;
  }
  return keys(...list);
}

/** The expert who leads through the film says hello with a raised hand. */
export function waving(
  expert: Partner,
  place: Pick<Parameters<typeof actor>[0], 'side' | 'size' | 'at' | 'turn' | 'moods'>,
): Layer[] {
  const body = actor({ partner: expert, headAt: [143, -70], tilt: swaying(3), ...place });
  return [
    ...body,
    {
      name: 'Wave',
      parent: body[0],
      art: [arm(expert, expert.clothes, armsThat.cheer)],
      origin: [256, 160],
      at: [256, 160],
      rotate: swaying(8, 44, 4),
    },
  ];
}
