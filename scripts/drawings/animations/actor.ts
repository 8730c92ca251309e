import { arm, torso, type Arm } from '../art/figure';
import { blankHead, features } from '../art/heads';
import type { Mood } from '../art/heads';
import type { Partner } from '../art/partners';
import type { Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import type { Key, Track } from '../lottie/track';

interface Part {
  partner: Partner;
  side: 'left' | 'right';
  size: number;
  at: Track<[number, number]>;
  rotate?: Track<number>;
  /** From -1 (the face looks left) to 1 (right). */
  turn: number;
  headAt: [x: number, y: number];
  tilt: Track<number>;
  /** Each mood lasts until the next one begins. */
  moods: [from: number, mood: Mood][];
  arms?: Arm[];
  /** Moves the arms against the body, as to reach for something. */
  reach?: Track<[number, number]>;
}

const visible = (from: number, until?: number) => {
  const shown: Key<number>[] =
    from > 0
      ? [
          [0, 0, 'hold'],
          [from, 1, 'hold'],
        ]
      : [[0, 1, 'hold']];
  if (until) shown.push([until, 0]);
  return keys(...shown);
};

/** A partner whose head and face change while the body moves; `at` places the foot. */
export function actor(part: Part): Layer[] {
  const { partner, side, size, at, rotate = 0, turn, headAt, tilt, moods, arms = [], reach } = part;
  const { name } = partner;
  const facing = side === 'left' ? -1 : 1;
  const carrier: Layer = { name, at, rotate, origin: [40, 420], scale: [facing * size, size] };
  const head: Layer = {
    name: `${name}'s head`,
    parent: carrier,
    art: blankHead(partner, turn * facing),
    // The head sways on its neck.
    origin: [0, 40],
    at: [headAt[0], headAt[1] + 56],
    rotate: tilt,
    scale: [1.4 * facing, 1.4],
  };
  return [
    carrier,
    {
      name: `${name}'s body`,
      parent: carrier,
      art: torso(partner, { headAt, tilt: -8 }),
    },
    head,
    ...moods.map(([from, mood], index): Layer => ({
      name: `${name}, ${mood}`,
      parent: head,
      art: features(partner, mood, turn * facing),
      opacity: visible(from, moods[index + 1]?.[0]),
    })),
    ...(arms.length
      ? [
          {
            name: `${name}'s arms`,
            parent: carrier,
            at: reach,
            art: arms.map(one => arm(partner, partner.clothes, one)),
          },
        ]
      : []),
  ];
}
