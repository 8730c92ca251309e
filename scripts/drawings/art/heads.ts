import { ball, oval } from './forms';
import { fill, group, line } from './node';
import type { Node } from './node';
import { coral, ink } from './palette';
import type { Partner } from './partners';

export type Mood = 'content' | 'happy' | 'laughing' | 'kissing' | 'surprised' | 'sad' | 'wink';

const FACE = 'M-42 -14C-42 -42 -24 -54 0 -54S42 -42 42 -14C42 22 24 45 0 45S-42 22 -42 -14Z';

const open = (x: number) => fill(oval(x, -2, 4, 5), ink);
const shut = (x: number) => line(`M${x - 6.5} 0Q${x} -7 ${x + 6.5} 0`, ink, 3.8);

const eyes: Record<Mood, Node[]> = {
  content: [shut(-15), shut(15)],
  happy: [open(-15), open(15)],
  laughing: [shut(-15), shut(15)],
  kissing: [shut(-15), shut(15)],
  surprised: [open(-15), open(15)],
  sad: [open(-15), open(15)],
  wink: [open(-15), shut(15)],
};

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

const curls: [number, number, number][] = [
  [-40, -4, 16],
  [-49, -26, 19],
  [-39, -50, 22],
  [-14, -66, 24],
  [14, -66, 24],
  [39, -50, 22],
  [49, -26, 19],
  [40, -2, 16],
  [0, -50, 30],
];
const curlyFringe: [number, number, number][] = [
  [-31, -38, 13],
  [-14, -45, 14],
  [5, -46, 14],
  [23, -43, 13],
  [35, -36, 10],
];

const TURN = 9;

/** Everything of a head but its features. */
export function blankHead({ skin, hair, shine, curly }: Partner, turn: number): Node[] {
  const x = turn * TURN;
  const ears = [-41, 41].map(ear => fill(ball(ear - x * 0.4, 3, 9), skin));
  if (curly)
    return [
      fill(curls.map(curl => ball(...curl)).join(''), hair),
      ...ears,
      fill(FACE, skin),
      fill(curlyFringe.map(([cx, cy, r]) => ball(cx + x * 0.4, cy, r)).join(''), hair),
      line('M-36 -56Q-28 -71 -12 -74', shine, 5),
    ];
  return [
    fill(
      'M-46 2C-54 -40 -34 -68 4 -68C40 -68 54 -40 46 2C44 16 40 20 36 22H-36C-40 20 -44 16 -46 2Z',
      hair,
    ),
    ...ears,
    fill(FACE, skin),
    fill(
      'M-48 -6C-62 -46 -38 -82 6 -80C40 -78 56 -48 49 -8C43 -14 39 -22 37 -33C20 -24 2 -28 -6 -39C-14 -26 -36 -24 -48 -6Z',
      hair,
    ),
    line('M4 -76Q10 -88 22 -88M-4 -76Q-4 -86 4 -92', hair, 9),
    line('M-30 -54Q-16 -67 4 -67', shine, 5),
  ];
}

/** Cheeks, eyes, nose and mouth. */
export function features({ shade, freckles }: Partner, mood: Mood, turn = 0): Node[] {
  const x = turn * TURN;
  const dots = freckles ? [-30, -24, 24, 30].map(dot => ball(dot + x, 9, 1.4)).join('') : '';
  return [
    group([fill(ball(x - 26, 15, 9) + ball(x + 26, 15, 9), coral, 0.42)], { clip: FACE }),
    ...(dots ? [fill(dots, shade)] : []),
    group([...eyes[mood], ...mouths[mood], line('M-3 9Q1 12 4 9', shade, 3.4)], { at: [x, 0] }),
  ];
}

/** A head about 110 wide, its face around (0, 0). `turn` looks left (-1) or right (1). */
export const head = (partner: Partner, mood: Mood, turn = 0): Node =>
  group([...blankHead(partner, turn), ...features(partner, mood, turn)]);
