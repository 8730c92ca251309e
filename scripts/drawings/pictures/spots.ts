import { ball, box, halfHeart, heart } from '../art/forms';
import { halfFolk } from '../art/halfFolk';
import { dashed, fill, group, line } from '../art/node';
import type { Node } from '../art/node';
import { coral, green, ink, lilac, mint, salmon, teal, white, yellow } from '../art/palette';
import { bubble } from '../art/things/messages';
import type { Picture } from './picture';

const GROUND = '#E9E7FD';
const LINES = '#C9C5F7';

/** Small pictures share a pale ground and are drawn 300 wide for 150 on screen. */
const spot = (...art: Node[]): Picture => ({
  width: 300,
  height: 300,
  art: [fill(ball(150, 156, 118), GROUND), ...art],
});

const pair = (mood: 'glad' | 'sad' | 'puzzled', gap: number, y: number, size: number) => [
  halfFolk('left', coral, mood, { at: [150 - gap / 2, y], scale: size }),
  halfFolk('right', yellow, mood, { at: [150 + gap / 2, y], scale: size }),
];

export const allCompleted = spot(
  ...pair('glad', 5, 76, 1.56),
  fill(ball(222, 222, 38), white),
  fill(ball(222, 222, 32), green),
  line('M208 223L218 233L237 212', white, 8),
  fill(heart(60, 68, 13, -16), lilac),
  fill(heart(244, 74, 10, 18), coral),
  fill(ball(92, 36, 6), yellow),
  fill(ball(214, 36, 5), green),
);

/** A ladybird with the halves of a heart for wings: the bug that got in. */
export const errorLoadingAndBugs = spot(
  group([
    fill(box(64, 52, 172, 208, 24), ink),
    fill(box(76, 64, 148, 184, 14), white),
    line('M96 88H160M96 110H132', LINES, 9),
  ]),
  group(
    [
      line('M-62 -12L-86 -24M-66 18H-92M-58 46L-80 62M62 -12L86 -24M66 18H92M58 46L80 62', ink, 7),
      line('M-12 -66Q-16 -86 -30 -90M12 -66Q16 -86 30 -90', ink, 6),
      fill(ball(0, -46, 30), ink),
      fill(ball(-11, -54, 6), white),
      fill(ball(11, -54, 6), white),
      fill(halfHeart('left', -2, -46, 132), coral),
      fill(halfHeart('right', 2, -46, 132), coral),
      fill(ball(-48, 0, 10), ink),
      fill(ball(-26, 34, 9), ink),
      fill(ball(48, 0, 10), ink),
      fill(ball(26, 34, 9), ink),
    ],
    { at: [166, 176], rotate: 24, scale: 0.82 },
  ),
);

export const errorOffline = spot(
  halfFolk('left', coral, 'sad', { at: [118, 60], scale: 1.16 }),
  halfFolk('right', yellow, 'sad', { at: [182, 60], scale: 1.16 }),
  line('M88 172C84 232 96 244 122 240', ink, 8),
  line('M212 172C216 232 204 244 178 240', ink, 8),
  fill('M118 224H130Q140 224 140 234V246Q140 256 130 256H118Z', ink),
  line('M142 233H149M142 247H149', ink, 5),
  fill('M182 222H174Q164 222 164 232V248Q164 258 174 258H182Z', ink),
);

export const errorNetwork = spot(
  fill(
    'M92 178C62 178 44 158 44 134C44 112 60 94 82 92C90 62 116 44 146 44C182 44 210 68 216 100C240 102 256 118 256 140C256 162 238 178 214 178Z',
    white,
  ),
  group(
    [
      fill(ball(-20, 0, 6), ink),
      fill(ball(20, 0, 6), ink),
      line('M-13 24Q0 12 13 24', ink, 6),
      fill(ball(-38, 16, 9), salmon, 0.8),
      fill(ball(38, 16, 9), salmon, 0.8),
    ],
    { at: [150, 114] },
  ),
  fill(halfHeart('left', 106, 198, 42), coral),
  fill(halfHeart('right', 140, 212, 50), yellow),
  fill(halfHeart('left', 216, 198, 42), teal),
);

export const noAnswers = spot(
  bubble(196, 128, lilac, 'left', [line('M-62 -20H62M-62 10H10', white, 11, 0.8)], {
    at: [140, 122],
  }),
  group(
    [
      fill(box(-14, -74, 28, 20, 6), coral),
      fill(box(-14, -58, 28, 92, 0), yellow),
      fill('M-14 34H14L0 66Z', '#FFE0D2'),
      fill('M-6 53H6L0 66Z', ink),
      line('M0 -50V26', '#F2CB45', 6),
    ],
    { at: [214, 178], rotate: 38 },
  ),
);

export const noConversations = spot(
  bubble(150, 104, coral, 'left', [line('M-38 0H-37M0 0H1M38 0H39', white, 15)], {
    at: [116, 112],
  }),
  group(
    [fill(box(-70, -46, 140, 92, 40), white, 0.6), dashed(box(-70, -46, 140, 92, 40), lilac, 6)],
    {
      at: [194, 196],
    },
  ),
  fill(heart(194, 198, 18), LINES),
);

export const noFavoriteConversations = spot(
  group(
    [
      fill(
        'M-58 -92Q-58 -108 -42 -108H42Q58 -108 58 -92V96Q58 108 48 101L0 66L-48 101Q-58 108 -58 96Z',
        lilac,
      ),
      fill(heart(0, -24, 36), white, 0.3),
      dashed(heart(0, -24, 36), white, 6),
    ],
    { at: [150, 152], rotate: 6 },
  ),
  fill(heart(64, 92, 12, -14), coral),
  fill(heart(242, 206, 10, 16), yellow),
);

export const errorNoResults = spot(
  line('M196 200L246 250', ink, 24),
  fill(ball(138, 138, 92), ink),
  fill(ball(138, 138, 76), white),
  group([halfFolk('right', yellow, 'puzzled', { at: [94, 80], scale: 1.28 })], {
    clip: ball(138, 138, 76),
  }),
  line('M84 108Q92 84 114 76', GROUND, 9),
);

/** People of every kind in one bubble. */
export const gender: Picture = {
  width: 150,
  height: 150,
  art: [
    bubble(142, 104, lilac, 'left', [], { at: [75, 58] }),
    ...(
      [
        [38, coral, '#FFD0BC'],
        [75, yellow, '#B8735A'],
        [112, mint, '#E3A886'],
      ] as const
    ).flatMap(([x, cloth, skin]) => [
      fill(`M${x - 17} 92C${x - 17} 68 ${x - 10} 60 ${x} 60S${x + 17} 68 ${x + 17} 92Z`, cloth),
      fill(ball(x, 42, 13), skin),
    ]),
  ],
};

export const sliderThumbImage: Picture = {
  width: 40,
  height: 40,
  art: [fill(ball(20, 20, 19), white), fill(heart(20, 21, 10), lilac)],
};
