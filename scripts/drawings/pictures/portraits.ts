import { figure } from '../art/figure';
import { ball } from '../art/forms';
import { fill } from '../art/node';
import { lilac, mint } from '../art/palette';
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
