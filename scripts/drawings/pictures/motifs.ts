import { ball, box, halfHeart, heart } from '../art/forms';
import { duo, halfFolk } from '../art/halfFolk';
import { dashed, fill, line } from '../art/node';
import type { Node } from '../art/node';
import { coral, green, lilac, mint, salmon, teal, white, yellow } from '../art/palette';
import { clock } from '../art/things/clock';
import { plant } from '../art/things/home';
import { bubble } from '../art/things/messages';

/** A motif for each area of a relationship, about (0, 0), at most 200 wide and 240 high. */
export const topics: Record<string, Node[]> = {
  communication: [
    duo(['glad', 'glad'], { at: [0, -4], scale: 1.2 }),
    bubble(110, 70, lilac, 'right', [line('M-30 -9H30M-30 10H6', white, 9)], {
      at: [-44, -66],
      scale: 0.86,
    }),
    bubble(84, 70, mint, 'left', [fill(heart(0, 2, 19), coral)], { at: [54, -76], scale: 0.86 }),
  ],
  conflict: [
    halfFolk('right', coral, 'sad', { at: [-92, -38], scale: 1.2 }),
    halfFolk('left', yellow, 'sad', { at: [92, -38], scale: 1.2 }),
    fill('M8 -112L-22 -60H-2L-10 -22L24 -76H4L16 -112Z', lilac),
  ],
  'sex-intimacy': [
    duo(['tender', 'tender'], { at: [0, -60], scale: 1.24 }, { gap: -2, lean: 4 }),
    fill('M-96 30C-60 8 -34 40 0 26C34 10 60 38 96 24V74Q96 92 78 92H-78Q-96 92 -96 74Z', lilac),
    fill([-62, -22, 20, 62].map(x => heart(x, 62, 9)).join(''), '#A39EF5'),
    fill(heart(0, -92, 19), coral),
  ],
  'emotional-connection': [
    fill(heart(0, 2, 112), white, 0.5),
    fill(heart(0, 2, 94), white, 0.6),
    duo(['tender', 'glad'], { at: [0, -58], scale: 1.16 }),
  ],
  'home-and-work': [
    fill('M-88 -30L-8 -102Q0 -109 8 -102L88 -30V78Q88 92 74 92H-74Q-88 92 -88 78Z', white),
    line('M-100 -22L0 -110L100 -22', teal, 17),
    fill(box(48, -104, 20, 40, 4), teal),
    duo(['glad', 'glad'], { at: [0, -22], scale: 1.02 }),
  ],
  'family-friends': [
    halfFolk('left', teal, 'glad', { at: [-50, -72], scale: 0.72 }),
    halfFolk('right', lilac, 'glad', { at: [50, -72], scale: 0.72 }),
    duo(['glad', 'glad'], { at: [0, -40], scale: 1.1 }),
    halfFolk('right', mint, 'glad', { at: [-84, 32], scale: 0.58 }),
    halfFolk('left', salmon, 'glad', { at: [86, 32], scale: 0.58 }),
  ],
  'money-and-finances': [
    duo(['glad', 'glad'], { at: [0, -86], scale: 1 }),
    ...[72, 50, 28].flatMap(y => [
      fill(box(-76, y, 66, 18, 9), '#E9B93A'),
      fill(box(-70, y, 54, 9, 4.5), yellow),
    ]),
    ...[72, 50].flatMap(y => [
      fill(box(8, y, 66, 18, 9), '#E9B93A'),
      fill(box(14, y, 54, 9, 4.5), yellow),
    ]),
  ],
  'meaning-and-growth': [plant({ at: [0, 96], scale: 0.62 })],
  'fun-and-excitement': [
    duo(['glad', 'glad'], { at: [0, -30], scale: 1.24 }, { lean: -4 }),
    fill('M-58 -28L-38 -92L-12 -38Z', lilac),
    line('M-52 -54L-26 -50', white, 6),
    fill(ball(-38, -94, 9), yellow),
    fill('M58 -28L38 -92L12 -38Z', green),
    line('M52 -54L26 -50', white, 6),
    fill(ball(38, -94, 9), coral),
    line('M-94 -40Q-86 -52 -78 -40T-62 -60M92 -44Q84 -56 78 -44', coral, 6),
    fill(ball(-90, -76, 6) + ball(78, -84, 5), lilac),
  ],
};

/** A motif for each situation of a couple, in the same size. */
export const situations: Record<string, Node[]> = {
  new_couple: [
    duo(['glad', 'glad'], { at: [0, -26], scale: 1.14 }, { gap: 22 }),
    fill(heart(0, -66, 20), coral),
    line('M-34 -76L-46 -86M0 -98V-112M34 -76L46 -86', yellow, 7),
  ],
  living_together: topics['home-and-work'] ?? [],
  long_distance: [
    fill(ball(0, 40, 70), mint),
    fill(
      'M-58 14C-30 -8 -14 22 -30 42C-40 58 -58 56 -66 44ZM20 -24C44 -14 64 8 68 30C48 36 26 14 20 -24Z',
      green,
    ),
    halfFolk('left', coral, 'glad', { at: [-38, -80], scale: 0.66 }),
    halfFolk('right', yellow, 'glad', { at: [38, -80], scale: 0.66 }),
    dashed('M-34 -84Q0 -116 34 -84', lilac, 6),
  ],
  married: [
    duo(['tender', 'tender'], { at: [0, -24], scale: 1.2 }),
    line(ball(-20, -74, 24), '#E9B93A', 10),
    line(ball(16, -66, 24), yellow, 10),
    fill(halfHeart('left', -21, -116, 18) + halfHeart('right', -19, -116, 18), lilac),
  ],
  parents: [
    duo(['glad', 'glad'], { at: [0, -76], scale: 1.28 }),
    halfFolk('right', mint, 'glad', { at: [-22, 26], scale: 0.66 }),
  ],
  busy: [clock({ at: [0, -42], scale: 0.32 }), duo(['glad', 'glad'], { at: [0, 4], scale: 0.9 })],
};
