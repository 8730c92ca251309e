import { figure, type Arm, type Pose } from './figure';
import type { Node } from './node';
import { kim, robin } from './partners';

/** The middle of a picture 750 wide. */
const MIDDLE = 375;

interface Stance {
  /** The middle between the two. */
  x?: number;
  /** Where their shoulders are. */
  y?: number;
  scale?: number;
  /** The space between the halves. */
  gap?: number;
}

/** Kim at the left and Robin at the right, turned to each other: together a heart. */
export const together = (
  kims: Pose,
  robins: Pose,
  { x = MIDDLE, y = 236, scale = 0.82, gap = 8 }: Stance = {},
): Node[] => [
  figure(
    kim,
    { turn: 1, tilt: -7, headAt: [104, -64], ...kims },
    { at: [x - gap / 2, y], scale, flip: true },
  ),
  figure(
    robin,
    { turn: -1, tilt: -6, headAt: [104, -74], ...robins },
    { at: [x + gap / 2, y], scale },
  ),
];

export const armsThat = {
  rest: { d: 'M262 156C262 262 176 274 118 178', hand: { shape: 'rest', rotate: 40 } },
  tell: {
    d: 'M262 156C258 270 160 282 116 206',
    hand: { shape: 'open', rotate: -14 },
  },
  cheer: { d: 'M256 160C330 130 330 60 322 -6', hand: { shape: 'open', rotate: 8 } },
  reach: { d: 'M262 150C262 224 214 268 62 246' },
  holdHands: {
    d: 'M262 150C262 224 214 268 50 240',
    hand: { at: [2, 234], shape: 'clasp' },
  },
} satisfies Record<string, Arm>;
