/*
 * Draws the pictures for pairing two partners: both waving, both holding up a phone, and one
 * beside an empty half heart. Where both appear, one figure is flipped and the two stand just left
 * and right of 375, the middle of the canvas, so a shared arm path mirrors itself.
 */
import { figure, type Arm } from '../art/figure';
import { halfHeart } from '../art/forms';
import { fill, dashed } from '../art/node';
import { coral, lilac, mint, white, yellow } from '../art/palette';
import { kim, robin, clothes } from '../art/partners';
import { phone, paperPlane } from '../art/things/messages';
import { hearts } from '../art/things/sparks';
import { type Picture, withRoom } from './picture';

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

/**
 * One drawing serves both: the flipped figure turns its right half heart into a left one. `y`
 * makes up for the figures' different heights, so that the halves line up: 296 + 0.97 × 187 and
 * 280 + 0.97 × 204 both come to about 477. A change to either figure's position or scale needs a
 * new `y`.
 */
const holdingPhone = (y: number): Arm => ({
  d: 'M262 152C262 262 190 316 92 262',
  holds: phone([fill(halfHeart('right', -51, -62, 116), coral)], { at: [58, y], scale: 0.92 }),
  hand: { at: [96, 236], shape: 'grip' },
});

/** Each shows half a heart on the phone: held together, they are one. */
export const pairingCode = withRoom(
  {
    width: 750,
    height: 750,
    art: [
      figure(
        kim,
        {
          turn: 1,
          tilt: -12,
          headAt: [90, -62],
          wears: clothes.lilac,
          arms: [holdingPhone(187)],
        },
        { at: [372, 296], scale: 0.97, flip: true },
      ),
      figure(
        robin,
        { mood: 'happy', turn: -1, tilt: -9, headAt: [88, -72], arms: [holdingPhone(204)] },
        { at: [378, 280], scale: 0.97 },
      ),
      ...hearts([
        [366, 92, 18, -8, white],
        [408, 74, 11, 14, lilac],
        [330, 72, 10, -20, yellow],
      ]),
    ],
  },
  { size: 0.9, lift: 118 },
);

/**
 * Kept as one path so that the faint fill and the dashed outline match. It is in canvas
 * coordinates, so it stays put when the figure is moved.
 */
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
