import { figure } from '../art/figure';
import { heart } from '../art/forms';
import { fill, line } from '../art/node';
import { coral, lilac, paleLilac, white } from '../art/palette';
import { robin } from '../art/partners';
import { openEnvelope, sheet } from '../art/things/envelope';
import type { Picture } from './picture';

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
