import experts from '../../../server/content/experts/items.json';
import { people } from '../art/experts';
import { figure } from '../art/figure';
import { ball, box, halfHeart } from '../art/forms';
import { duo } from '../art/halfFolk';
import { fill } from '../art/node';
import { lilac, mint, white } from '../art/palette';
import { kim, robin } from '../art/partners';
import type { Picture } from './picture';

export const kimPortrait: Picture = {
  width: 750,
  height: 750,
  art: [
    fill(ball(375, 375, 375), mint),
    figure(kim, { mood: 'happy', headAt: [143, -76] }, { at: [179, 470], scale: 1.37 }),
  ],
};

export const robinPortrait: Picture = {
  width: 750,
  height: 750,
  art: [
    fill(ball(375, 375, 375), lilac),
    figure(robin, { mood: 'happy', headAt: [143, -76] }, { at: [179, 490], scale: 1.37 }),
  ],
};

const SIDE = 300;

const bust = (art: Picture['art']): Picture => ({ width: SIDE, height: SIDE, art });

/** Portraits without a ground: they stand before half a heart in the expert's colour, or on a disc of it. */
export const expertPictures: Record<string, Picture> = {
  ...Object.fromEntries(
    Object.entries(people).map(([name, expert]): [string, Picture] => [
      `experts/${name}`,
      bust([figure(expert, { mood: 'happy', headAt: [143, -70] }, { at: [36, 202], scale: 0.8 })]),
    ]),
  ),
  'experts/twained': bust([duo(['glad', 'glad'], { at: [150, 92], scale: 1.7 })]),
};

/** Portraits with a background, for a question that the expert asks in a video. */
export const guidePictures = Object.fromEntries(
  experts.map(({ picture, color }): [string, Picture] => [
    `guides/${picture}`,
    bust([
      fill(box(0, 0, SIDE, SIDE), color),
      fill(halfHeart('right', 18, 14, 380), white, 0.3),
      ...(expertPictures[`experts/${picture}`]?.art ?? []),
    ]),
  ]),
);
