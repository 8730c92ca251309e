/*
 * Draws the hair and the glasses that go on a head whose face lies around (0, 0). Each hairstyle
 * is a function that takes the colours and the sideways shift of the features, and gives two lists
 * of shapes. The head puts the first list under the ears and face and the second over them, so the
 * order within each list matters too.
 */
import { ball, box, oval } from './forms';
import { fill, line } from './node';
import type { Node } from './node';

type Curl = [x: number, y: number, r: number];

/**
 * Only the two colours a hairstyle needs, so a whole partner can be passed in.
 */
interface Shades {
  hair: string;
  shine: string;
}

/** What lies behind the face, and what falls over it; `x` is how far the features have turned aside. */
interface Hair {
  behind: Node[];
  before: Node[];
}

/**
 * Joins the circles into one outline with one fill. They all run in the same direction, so where
 * they overlap the area stays filled under SVG's default fill rule.
 */
const drawCurls = (curls: Curl[], x = 0) => curls.map(([cx, y, r]) => ball(cx + x, y, r)).join('');

/**
 * The last, larger circle fills the middle that the others leave open; `waves` ends with one for
 * the same reason.
 */
const curls: Curl[] = [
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
const curlyFringe: Curl[] = [
  [-31, -38, 13],
  [-14, -45, 14],
  [5, -46, 14],
  [23, -43, 13],
  [35, -36, 10],
];
const waves: Curl[] = [
  [-44, 30, 17],
  [-53, 8, 19],
  [-54, -18, 20],
  [-44, -44, 23],
  [-20, -62, 25],
  [10, -65, 26],
  [38, -48, 24],
  [54, -20, 20],
  [54, 8, 19],
  [44, 30, 17],
  [0, -36, 34],
];

export const hairstyles = {
  // The fringe follows the face by 0.4 of its shift, so a full turn of 9 moves it 3.6, while the
  // curls behind stay still. The other hairstyles ignore the shift.
  curls: ({ hair, shine }, x) => ({
    behind: [fill(drawCurls(curls), hair)],
    before: [
      fill(drawCurls(curlyFringe, x * 0.4), hair),
      line('M-36 -56Q-28 -71 -12 -74', shine, 5),
    ],
  }),
  tuft: ({ hair, shine }) => ({
    behind: [
      fill(
        'M-46 2C-54 -40 -34 -68 4 -68C40 -68 54 -40 46 2C44 16 40 20 36 22H-36C-40 20 -44 16 -46 2Z',
        hair,
      ),
    ],
    before: [
      fill(
        'M-48 -6C-62 -46 -38 -82 6 -80C40 -78 56 -48 49 -8C43 -14 39 -22 37 -33C20 -24 2 -28 -6 -39C-14 -26 -36 -24 -48 -6Z',
        hair,
      ),
      line('M4 -76Q10 -88 22 -88M-4 -76Q-4 -86 4 -92', hair, 9),
      line('M-30 -54Q-16 -67 4 -67', shine, 5),
    ],
  }),
  bob: ({ hair, shine }) => ({
    behind: [
      fill('M-54 26C-62 -14 -62 -78 0 -78S62 -14 54 26Q52 42 36 42H-36Q-52 42 -54 26Z', hair),
    ],
    before: [
      fill(
        'M-47 -2C-56 -50 -32 -76 0 -76S56 -50 47 -2C41 -10 38 -22 36 -30Q0 -22 -36 -30C-38 -22 -41 -10 -47 -2Z',
        hair,
      ),
      line('M-32 -52Q-20 -65 0 -66', shine, 5),
    ],
  }),
  // The bun reaches from y -112 to -64 and so overlaps the hair below it, whose top is at -72. One
  // line carries two highlights, for the bun and for the head.
  bun: ({ hair, shine }) => ({
    behind: [
      fill(ball(4, -88, 24), hair),
      fill('M-47 0C-56 -48 -34 -72 0 -72S56 -48 47 0Q0 30 -47 0Z', hair),
    ],
    before: [
      fill(
        'M-47 -2C-56 -48 -34 -74 0 -74S56 -48 47 -2C42 -22 30 -38 12 -44C-6 -30 -34 -28 -47 -2Z',
        hair,
      ),
      line('M-10 -94Q-4 -101 6 -102M-30 -54Q-18 -65 -2 -66', shine, 5),
    ],
  }),
  waves: ({ hair, shine }) => ({
    behind: [fill(drawCurls(waves), hair)],
    before: [
      fill(
        'M-47 -4C-54 -50 -30 -74 4 -72C40 -70 54 -42 47 -4C40 -28 22 -40 -10 -48C-18 -32 -40 -26 -47 -4Z',
        hair,
      ),
      line('M-38 -50Q-28 -66 -12 -70', shine, 5),
    ],
  }),
  /** Short hair under a hat against the rain. */
  rainHat: ({ hair }) => ({
    behind: [fill(box(-47, -40, 94, 64, 24), hair)],
    before: [
      fill('M-44 -30C-48 -68 -26 -88 0 -88S48 -68 44 -30Z', '#FFE066'),
      fill(
        'M-68 -14C-58 -44 -30 -48 0 -48S58 -44 68 -14C70 -4 58 -4 50 -10C24 -26 -24 -26 -50 -10C-58 -4 -70 -4 -68 -14Z',
        '#F2CB45',
      ),
      line('M-26 -66Q-18 -76 -4 -77', '#FFF1B3', 5),
    ],
  }),
} satisfies Record<string, (shades: Shades, x: number) => Hair>;

/**
 * Taken from the keys above, so a new entry there can be used as a partner's hairstyle at once.
 */
export type Hairstyle = keyof typeof hairstyles;

/**
 * The rims are centred 16 to each side with a radius of 13. That leaves a gap of 6, from x - 3 to
 * x + 3, which the bridge spans.
 */
export const glasses = (x: number, colour: string) =>
  line(
    `${oval(x - 16, -1, 13, 13)}${oval(x + 16, -1, 13, 13)}M${x - 3} -3Q${x} -6 ${x + 3} -3`,
    colour,
    3.4,
  );
