import { box, halfHeart } from '../art/forms';
import { fill, group } from '../art/node';
import type { Node } from '../art/node';
import type { Picture } from './picture';

/** Large halves of the mark, tone on tone, that leave the middle calm for a card. */
const ground = (base: string, tones: [string, string, string]): Picture => ({
  width: 750,
  height: 1624,
  art: [
    fill(box(0, 0, 750, 1624), base),
    ...(
      [
        [-210, 40, 620, -14, 0, 'right'],
        [760, -120, 560, 16, 1, 'left'],
        [690, 560, 620, -10, 2, 'left'],
        [-60, 900, 700, 12, 1, 'right'],
        [800, 1180, 640, 20, 0, 'left'],
      ] as [number, number, number, number, 0 | 1 | 2, 'left' | 'right'][]
    ).map(([x, y, height, rotate, tone, side]): Node =>
      group([fill(halfHeart(side, 0, 0, height), tones[tone])], { at: [x, y], rotate }),
    ),
  ],
});

export const streakGround = ground('#857FF0', ['#9690F3', '#7772D6', '#A39EF5']);
export const gameGround = ground('#7BB7BD', ['#8CC4C9', '#69A5AC', '#9BCFD3']);
