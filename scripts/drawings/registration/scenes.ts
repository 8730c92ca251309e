import { figure } from '../art/figure';
import { ball, halfHeart, heart } from '../art/forms';
import { fill, group, line } from '../art/node';
import type { Node } from '../art/node';
import { coral, mint, white, yellow } from '../art/palette';
import { kim, robin } from '../art/partners';
import { bubble } from '../art/things/messages';

export interface Scene {
  width: number;
  /** The violet ground, which also bounds the drawing. */
  ground: string;
  art: Node[];
  /** Where the small word mark stands, and whether the drawing covers it. */
  logo: { at: [x: number, y: number]; isCovered?: boolean };
}

const magenta = '#BB2D80';
const paleLilac = '#F1F0FF';

/** A heart of two halves between two dots. */
const cluster = (x: number, y: number, size: number, rotate: number): Node =>
  group(
    [
      fill(halfHeart('left', -1, -8, 16), magenta),
      fill(halfHeart('right', 1, -8, 16), magenta),
      fill(ball(-17, 4, 2.6), paleLilac),
      fill(ball(15, -9, 3.4), paleLilac),
    ],
    { at: [x, y], scale: size, rotate },
  );

const communication: Scene = {
  width: 220,
  ground:
    'M22 60C36 16 80 2 122 6C170 10 210 40 216 92C222 146 190 200 128 208C74 215 22 196 8 146C0 116 12 90 22 60Z',
  art: [
    cluster(118, 62, 0.75, -8),
    cluster(196, 96, 0.8, 14),
    figure(
      kim,
      {
        mood: 'laughing',
        turn: 0.5,
        tilt: -7,
        headAt: [100, -64],
        arms: [{ d: 'M262 156C258 270 160 282 112 206', hand: { shape: 'open', rotate: -14 } }],
      },
      { at: [104, 126], scale: 0.29, flip: true },
    ),
    figure(
      robin,
      {
        mood: 'happy',
        turn: -0.5,
        tilt: -6,
        headAt: [100, -74],
        arms: [{ d: 'M262 156C262 262 176 274 118 178', hand: { shape: 'rest', rotate: 40 } }],
      },
      { at: [118, 124], scale: 0.3 },
    ),
    bubble(150, 92, white, 'right', [line('M-44 -14H44M-44 14H12', '#BDB9F7', 12)], {
      at: [62, 52],
      scale: 0.38,
    }),
    bubble(110, 92, mint, 'left', [fill(heart(0, 2, 27), coral)], { at: [172, 52], scale: 0.34 }),
  ],
  logo: { at: [116, 20] },
};

const intimacy: Scene = {
  width: 234,
  ground:
    'M60 20C98 -2 160 2 196 34C230 66 240 120 216 160C192 200 136 214 84 206C34 198 2 160 4 112C6 70 26 38 60 20Z',
  art: [
    cluster(40, 84, 0.9, -16),
    cluster(190, 62, 0.95, 12),
    cluster(208, 124, 0.75, 20),
    cluster(70, 44, 0.7, 8),
    cluster(168, 34, 0.6, -6),
    figure(
      kim,
      {
        turn: 0.5,
        tilt: -16,
        headAt: [66, -58],
        arms: [{ d: 'M262 150C262 232 200 262 40 236' }],
      },
      { at: [116, 108], scale: 0.3, flip: true },
    ),
    figure(
      robin,
      {
        turn: -0.5,
        tilt: -14,
        headAt: [62, -70],
        arms: [{ d: 'M262 150C262 232 200 262 40 226', hand: { at: [-4, 222], shape: 'clasp' } }],
      },
      { at: [119, 104], scale: 0.31 },
    ),
  ],
  logo: { at: [122, 24] },
};

const connection: Scene = {
  width: 227,
  ground:
    'M36 40C70 4 130 -4 172 14C212 32 230 78 224 122C218 168 182 206 130 208C78 210 20 204 6 152C-4 112 8 70 36 40Z',
  art: [
    line('M82 68C94 42 132 40 146 62', yellow, 2.6),
    fill(heart(114, 50, 12, -4), coral),
    cluster(44, 66, 0.85, -12),
    cluster(190, 54, 0.85, 14),
    cluster(114, 80, 0.65, 0),
    figure(
      kim,
      {
        mood: 'happy',
        turn: 0.5,
        tilt: -6,
        headAt: [112, -64],
        arms: [{ d: 'M262 156C258 262 170 262 36 246' }],
      },
      { at: [102, 114], scale: 0.28, flip: true },
    ),
    figure(
      robin,
      {
        mood: 'happy',
        turn: -0.5,
        tilt: -6,
        headAt: [112, -74],
        arms: [{ d: 'M262 156C258 262 170 262 36 246', hand: { at: [-24, 240], shape: 'clasp' } }],
      },
      { at: [124, 112], scale: 0.28 },
    ),
  ],
  logo: { at: [116, 21], isCovered: true },
};

export const scenes = { communication, intimacy, connection };
