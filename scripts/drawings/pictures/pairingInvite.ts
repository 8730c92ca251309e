import { figure } from '../art/figure';
import { halfHeart } from '../art/forms';
import { dashed, fill } from '../art/node';
import { white } from '../art/palette';
import { robin } from '../art/partners';
import { paperPlane } from '../art/things/paperPlane';
import type { Picture } from './picture';

const empty = halfHeart('right', 392, 290, 403);

/** One half is here, the other is invited. */
export const pairingInvite: Picture = {
  width: 750,
  height: 750,
  art: [
    fill(empty, white, 0.28),
    dashed(empty, white, 8),
    figure(
      robin,
      {
        mood: 'happy',
        turn: 1,
        tilt: -7,
        headAt: [92, -72],
        arms: [{ d: 'M262 156C258 268 150 262 78 180', hand: { shape: 'open', rotate: -30 } }],
      },
      { at: [366, 290], scale: 0.96, flip: true },
    ),
    paperPlane({ at: [540, 400], scale: 1.1 }),
  ],
};
