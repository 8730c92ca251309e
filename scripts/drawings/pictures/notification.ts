/*
 * Composes one picture: a flipped figure holding a phone, a bell, and the speech bubble, which is
 * listed last and so lies over the others. The screen's contents belong to the phone, and the
 * phone to the arm, so one placement of the figure carries them all.
 */
import { figure } from '../art/figure';
import { ball, box, heart } from '../art/forms';
import { head } from '../art/heads';
import { fill, group } from '../art/node';
import { coral, paleLilac, white } from '../art/palette';
import { kim, robin } from '../art/partners';
import { bell } from '../art/things/bell';
import { bubble } from '../art/things/bubble';
import { phone } from '../art/things/phone';
import type { Picture } from './picture';

/**
 * Disc, head and heart are set around the bubble's own (0, 0) and move with it. The clip, once
 * scaled by 0.68, matches the disc of radius 50.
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

/** The partner has answered: the phone says so at once. */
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
