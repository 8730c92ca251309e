/*
 * Builds a head in two steps: the blank head with hair, ears, face and beard, then the features
 * that show the mood. Both steps turn the same number into a sideways shift, so the head seems to
 * turn although its face outline never moves. The features come last and lie over the beard and
 * the fringe.
 */
import { ball, oval } from './forms';
import { glasses, hairstyles } from './hair';
import { fill, group, line } from './node';
import type { Node } from './node';
import { coral, ink } from './palette';
import type { Partner } from './partners';

export type Mood = 'content' | 'happy' | 'laughing' | 'kissing' | 'surprised' | 'sad' | 'wink';

/**
 * Also clips the cheeks: at a full turn a cheek reaches 9 + 26 + 9 = 44, beyond the face's edge at
 * 42.
 */
const FACE = 'M-42 -14C-42 -42 -24 -54 0 -54S42 -42 42 -14C42 22 24 45 0 45S-42 22 -42 -14Z';

const BEARD =
  'M-43 2C-40 46 -22 58 0 58S40 46 43 2C36 18 26 14 14 11Q0 7 -14 11C-26 14 -36 18 -43 2Z';

const open = (x: number) => fill(oval(x, -2, 4, 5), ink);
const shut = (x: number) => line(`M${x - 6.5} 0Q${x} -7 ${x + 6.5} 0`, ink, 3.8);

/**
 * A mood is a pair of eyes and a mouth, and some differ in one of them only: `content` and `happy`
 * share the smile. The type demands an entry for each mood in both tables.
 */
const eyes: Record<Mood, Node[]> = {
  content: [shut(-15), shut(15)],
  happy: [open(-15), open(15)],
  laughing: [shut(-15), shut(15)],
  kissing: [shut(-15), shut(15)],
  surprised: [open(-15), open(15)],
  sad: [open(-15), open(15)],
  wink: [open(-15), shut(15)],
};

/**
 * Three moods share this one array, so changing it in place would change them all.
 */
const smile = [line('M-9 20Q0 29 9 20', ink, 3.8)];
const mouths: Record<Mood, Node[]> = {
  content: smile,
  happy: smile,
  wink: smile,
  laughing: [
    fill('M-12 17Q0 20 12 17C13 29 7 34 0 34S-13 29 -12 17Z', ink),
    fill('M-7 30C-4 26 4 26 7 30C4 34 -4 34 -7 30Z', coral),
  ],
  kissing: [line('M-2 18Q5 20 0 23Q5 26 -2 28', ink, 3.6)],
  surprised: [fill(oval(0, 25, 5, 6), ink)],
  sad: [line('M-8 27Q0 20 8 27', ink, 3.8)],
};

const TURN = 9;

/** Everything of a head but its features. */
export function blankHead(partner: Partner, turn: number): Node[] {
  const x = turn * TURN;
  const { behind, before } = hairstyles[partner.hairstyle](partner, x);
  // The ears move against the turn, by 0.4 of the shift. At turn 1 they are at -44.6 and 37.4, so
  // the face covers more of the ear on the side it looks to.
  const ears = [-41, 41].map(ear => fill(ball(ear - x * 0.4, 3, 9), partner.skin));
  const beard = partner.hasBeard ? [fill(BEARD, partner.hair)] : [];
  // The order is from back to front: the face hides the inner part of the ears, and the front hair
  // falls over face and beard.
  return [...behind, ...ears, fill(FACE, partner.skin), ...beard, ...before];
}

/** Cheeks, eyes, nose and mouth. */
export function features(
  { shade, freckles, glasses: rims }: Partner,
  mood: Mood,
  turn = 0,
): Node[] {
  const x = turn * TURN;
  // Without freckles this is empty, and no shape is added for it below.
  const dots = freckles ? [-30, -24, 24, 30].map(dot => ball(dot + x, 9, 1.4)).join('') : '';
  return [
    group([fill(ball(x - 26, 15, 9) + ball(x + 26, 15, 9), coral, 0.42)], { clip: FACE }),
    ...(dots ? [fill(dots, shade)] : []),
    group([...eyes[mood], ...mouths[mood], line('M-3 9Q1 12 4 9', shade, 3.4)], { at: [x, 0] }),
    ...(rims ? [glasses(x, rims)] : []),
  ];
}

/** A head about 110 wide, its face around (0, 0). `turn` looks left (-1) or right (1). */
export const head = (partner: Partner, mood: Mood, turn = 0): Node =>
  group([...blankHead(partner, turn), ...features(partner, mood, turn)]);
