import { box, ball } from '../forms';
import { fill, group, type Node, type Placing, line } from '../node';
import { white, ink, yellow } from '../palette';

/** A speech bubble about (0, 0) with its tail below, towards `tail`. */
export const bubble = (
  width: number,
  height: number,
  colour: string,
  tail: 'left' | 'right',
  children: Node[],
  placing: Placing = {},
) => {
  const side = tail === 'left' ? -1 : 1;
  const x = side * (width / 2 - 58);
  const y = height / 2;
  return group(
    [
      fill(box(-width / 2, -height / 2, width, height, Math.min(height / 2, 44)), colour),
      fill(
        `M${x - side * 26} ${y - 8}C${x - side * 20} ${y + 16} ${x + side * 2} ${y + 34} ${x + side * 26} ${y + 36}` +
          `C${x + side * 14} ${y + 22} ${x + side * 14} ${y + 8} ${x + side * 18} ${y - 8}Z`,
        colour,
      ),
      ...children,
    ],
    placing,
  );
};

/** An open envelope 360 wide about (0, 0) with a letter standing in it. */
export const openEnvelope = (
  colours: { back: string; front: string; fold: string },
  letter: Node[],
  placing: Placing = {},
) =>
  group(
    [
      fill('M-180 -60L-14 -176Q0 -185 14 -176L180 -60Z', colours.back),
      fill('M-180 -62H180V100H-180Z', colours.back),
      ...letter,
      fill('M-180 -62L0 66L180 -62V112Q180 136 156 136H-156Q-180 136 -180 112Z', colours.front),
      line('M-164 122L-40 28M164 122L40 28', colours.fold, 7),
    ],
    placing,
  );

export const sheet = (width: number, height: number, colour: string, placing: Placing = {}) =>
  group([fill(box(-width / 2, -height / 2, width, height, 14), colour)], placing);

/** A paper plane that flies to the upper right, 160 wide about (0, 0). */
export const paperPlane = (placing: Placing = {}) =>
  group(
    [
      fill('M84 -62L-84 -6L-30 18Z', white),
      fill('M84 -62L-30 18L-22 66L6 34Z', '#D5D2FA'),
      fill('M84 -62L-12 26L46 54Q52 56 54 50Z', white),
    ],
    placing,
  );

/** A phone 120 wide and 220 high about (0, 0); `screen` is drawn inside its glass. */
export const phone = (screen: Node[], placing: Placing = {}, glass = white) =>
  group(
    [
      fill(box(-60, -110, 120, 220, 22), ink),
      fill(box(-51, -101, 102, 202, 14), glass),
      group(screen, { clip: box(-51, -101, 102, 202, 14) }),
      fill(box(-16, -96, 32, 9, 4.5), ink),
    ],
    placing,
  );

/** A ringing bell 130 wide about (0, 0). */
export const bell = (placing: Placing = {}) =>
  group(
    [
      group(
        [
          fill(ball(0, 58, 17), '#E0B22E'),
          fill(ball(0, -62, 10), '#E0B22E'),
          fill(
            'M0 -62C-36 -62 -48 -34 -48 -4C-48 22 -60 32 -64 42Q-66 52 -56 52H56Q66 52 64 42C60 32 48 22 48 -4C48 -34 36 -62 0 -62Z',
            yellow,
          ),
          line('M-28 -14C-27 -32 -20 -40 -10 -44', '#FFF3BF', 9),
        ],
        { rotate: 12 },
      ),
      line('M-74 -40Q-84 -20 -80 2M78 -44Q90 -24 88 -4', yellow, 9),
    ],
    placing,
  );
