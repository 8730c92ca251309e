import { figure } from '../art/figure';
import { coral, lilac, mint } from '../art/palette';
import { kim, robin } from '../art/partners';
import { hearts } from '../art/things/sparks';
import type { Picture } from './picture';

/** Both wave to the viewer. */
export const pairingWelcome: Picture = {
  width: 750,
  height: 750,
  art: [
    figure(
      kim,
      {
        mood: 'laughing',
        turn: 1,
        tilt: -8,
        headAt: [92, -64],
        arms: [{ d: 'M256 160C330 130 330 60 322 -6', hand: { shape: 'open', rotate: 8 } }],
      },
      { at: [371, 300], scale: 0.92, flip: true },
    ),
    figure(
      robin,
      {
        mood: 'happy',
        turn: -1,
        tilt: -6,
        headAt: [92, -74],
        arms: [{ d: 'M256 160C330 130 330 60 322 -6', hand: { shape: 'open', rotate: 8 } }],
      },
      { at: [379, 286], scale: 0.94 },
    ),
    ...hearts([
      [375, 74, 20, 0, coral],
      [336, 38, 12, -16, lilac],
      [418, 34, 12, 16, mint],
    ]),
  ],
};
