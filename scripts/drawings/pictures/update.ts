import { figure } from '../art/figure';
import { ball, box, heart } from '../art/forms';
import { fill, group, line } from '../art/node';
import { coral, lilac, paleLilac, white, yellow } from '../art/palette';
import { kim, robin } from '../art/partners';
import { phone } from '../art/things/messages';
import type { Picture } from './picture';

/** The two wait for the next version of the app. */
export const update: Picture = {
  width: 750,
  height: 469,
  art: [
    fill(box(0, 0, 750, 469), lilac),
    fill(ball(375, 470, 330), '#918BF3'),
    figure(
      kim,
      {
        mood: 'happy',
        turn: 1,
        tilt: -8,
        headAt: [112, -64],
        arms: [{ d: 'M256 156C250 262 150 280 50 236', hand: { shape: 'rest' } }],
      },
      { at: [318, 212], scale: 0.78, flip: true },
    ),
    figure(
      robin,
      {
        turn: -1,
        tilt: -8,
        headAt: [112, -74],
        arms: [{ d: 'M256 156C250 262 150 280 50 236', hand: { shape: 'rest' } }],
      },
      { at: [432, 202], scale: 0.8 },
    ),
    phone(
      [
        fill(box(-60, -110, 120, 220), paleLilac),
        fill(ball(0, -6, 36), coral),
        line('M0 -24V10M-15 -4L0 12L15 -4', white, 9),
        line('M-26 58H26', '#D3D0F8', 9),
        line('M-26 58H6', coral, 9),
      ],
      { at: [375, 300], scale: 1.22 },
    ),
    group([fill(heart(352, 92, 15, -14), coral), fill(heart(396, 54, 11, 16), yellow)]),
  ],
};
