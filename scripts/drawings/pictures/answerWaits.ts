import { ball, box, heart } from '../art/forms';
import { head } from '../art/heads';
import { fill, group, line } from '../art/node';
import { coral, lilac, mint, white } from '../art/palette';
import { kim, robin } from '../art/partners';
import { bell } from '../art/things/bell';
import type { Picture } from './picture';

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
