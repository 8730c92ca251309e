/*
 * Composes three pictures about messages: a figure with a phone, a bell and a speech bubble; two
 * notification strips on a disc; and a figure with an opened letter. Each is plain data, and its
 * nodes are listed from back to front, so moving an entry changes what covers what. A strip is two
 * equal boxes, the darker one 8 lower and listed first, so that just its bottom edge shows. What a
 * figure holds is nested in its arm and follows the figure when that is moved, scaled or flipped.
 */
import { figure } from '../art/figure';
import { ball, box, heart } from '../art/forms';
import { head } from '../art/heads';
import { fill, group, line } from '../art/node';
import { coral, paleLilac, white, lilac, mint } from '../art/palette';
import { kim, robin } from '../art/partners';
import { bell, bubble, phone, openEnvelope, sheet } from '../art/things/messages';
import type { Picture } from './picture';

/**
 * The head is clipped to the coloured disc behind it. The clip is given before the group's scale,
 * so it has to be worked back from the disc: 12 - 0.68 × 17 is about 0, and 0.68 × 73 about 50,
 * the disc's middle and radius. After a change to the scale or position of the head, the clip
 * needs new numbers too. The round heads on the two strips follow the same sum.
 */
const answer = bubble(
  236,
  150,
  white,
  'left',
  [
    fill(ball(-46, 0, 50), robin.clothes.cloth),
    group([head(robin, 'happy')], { at: [-46, 12], scale: 0.68, clip: ball(0, -17, 73) }),
    fill(heart(60, 2, 30), coral),
  ],
  { at: [560, 122] },
);

/** A phone with the notification that the partner has answered. */
export const notification: Picture = {
  width: 750,
  height: 630,
  art: [
    figure(
      kim,
      {
        mood: 'happy',
        turn: 1,
        tilt: -6,
        headAt: [106, -66],
        arms: [
          {
            d: 'M262 156C262 268 160 290 70 214',
            holds: phone(
              [fill(box(-60, -110, 120, 220), paleLilac), fill(heart(0, 0, 26), coral)],
              { at: [20, 130], rotate: 10, scale: 0.86 },
            ),
            hand: { at: [48, 178], shape: 'grip', rotate: 10 },
          },
        ],
      },
      { at: [388, 214], scale: 0.97, flip: true },
    ),
    bell({ at: [586, 356], scale: 0.95, rotate: 6 }),
    answer,
  ],
};

/** The partner's answer as a notification; a cut to 1.14 leaves all of it. */
export const answerWaits: Picture = {
  width: 600,
  height: 441,
  art: [
    fill(ball(300, 222, 208), mint),
    group(
      [
        fill(box(-200, -64, 400, 128, 34), '#DB6668'),
        fill(box(-200, -72, 400, 128, 34), coral),
        fill(ball(-132, -8, 44), '#FFE0D8'),
        group([head(kim, 'wink')], { at: [-132, 4], scale: 0.6, clip: ball(0, -20, 73) }),
        line('M-64 -26H120', white, 15),
        line('M-64 10H52', white, 15, 0.7),
      ],
      { at: [300, 186], rotate: -3 },
    ),
    group(
      [
        fill(box(-170, -50, 340, 100, 30), '#6F69D6'),
        fill(box(-170, -58, 340, 100, 30), lilac),
        fill(ball(112, -8, 36), robin.clothes.cloth),
        group([head(robin, 'content')], { at: [112, 2], scale: 0.5, clip: ball(0, -20, 72) }),
        line('M-124 -22H40M-124 8H-10', white, 13, 0.85),
      ],
      { at: [318, 318], rotate: 2 },
    ),
    bell({ at: [452, 84], scale: 0.7 }),
    fill(heart(148, 78, 20, -12), coral),
  ],
};

/** A letter with an idea for the two. */
export const newsletter: Picture = {
  width: 750,
  height: 551,
  art: [
    figure(
      robin,
      {
        mood: 'happy',
        turn: -1,
        tilt: -6,
        headAt: [96, -72],
        arms: [{ d: 'M262 156C262 262 176 250 60 196', hand: { shape: 'rest', rotate: 10 } }],
      },
      { at: [442, 186], scale: 0.83 },
    ),
    openEnvelope(
      { back: '#F6A6A2', front: coral, fold: '#DB6668' },
      [
        sheet(270, 290, white, { at: [0, -50] }),
        fill(heart(0, -126, 38), coral),
        line('M-88 -62H88M-88 -32H40', '#D3D0F8', 13),
      ],
      { at: [262, 372], rotate: -4, scale: 1.06 },
    ),
    fill(heart(92, 92, 20, -14), coral),
    fill(heart(160, 48, 13, 12), lilac),
    fill(heart(398, 60, 15, 16), paleLilac),
  ],
};
