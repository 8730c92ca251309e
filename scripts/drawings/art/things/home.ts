import { box, ball, heart, halfHeart } from '../forms';
import { fill, group, line, type Node, type Placing } from '../node';
import { deepLilac, ink, lilac, white, mint, paleLilac, coral, green } from '../palette';

/** A sofa for one and a half, 244 wide; `sitting` lies between its back and its seat. */
export const sofa = (sitting: Node[], placing: Placing = {}) =>
  group(
    [
      line('M-92 140V158M92 140V158', ink, 13),
      fill(box(-106, -70, 212, 190, 52), '#AEA9F7'),
      ...sitting,
      fill(box(-92, 68, 184, 66, 20), lilac),
      fill(box(-122, 24, 48, 112, 24) + box(74, 24, 48, 112, 24), deepLilac),
    ],
    placing,
  );

const colours = { white: [white, '#DAD8F5'], lilac: [lilac, deepLilac] } as const;

/** A mug with its handle at the right, 60 wide. */
export const cup = (colour: keyof typeof colours, placing: Placing = {}) => {
  const [body, rim] = colours[colour];
  return group(
    [
      line('M24 -10Q46 -10 42 6Q38 18 22 16', body, 8),
      fill('M-30 -30H30V10C30 26 18 34 8 34H-8C-18 34 -30 26 -30 10Z', body),
      fill('M-30 -30H30V-21H-30Z', rim),
    ],
    placing,
  );
};

/** A teacup 208 wide in which there is room for two; its rim is at (0, 0). */
export const teacup = (placing: Placing = {}) =>
  group(
    [
      line('M96 26Q138 20 130 52Q122 78 78 78', white, 15),
      fill('M-104 0H104C104 72 70 112 36 112H-36C-70 112 -104 72 -104 0Z', white),
      fill('M-104 0H104V18Q78 6 52 18T0 18T-52 18T-104 18Z', '#D9A36B'),
    ],
    placing,
  );

/** 124 wide. */
export const plate = (placing: Placing = {}) =>
  group([fill(ball(0, 0, 62), mint), fill(ball(0, 0, 40), '#AEDFC2')], placing);

/** 156 wide and 104 high, with a heart on its screen. */
export const tablet = (placing: Placing = {}) =>
  group(
    [
      fill(box(-78, -52, 156, 104, 14), ink),
      fill(box(-66, -41, 132, 82, 8), paleLilac),
      fill(heart(0, 2, 22), lilac),
    ],
    placing,
  );

const STEM = '#5FA57C';
const LIGHT = '#94CFAC';

/** Two leaves that sprout from the stem at (0, y): the halves of a heart, opened. */
const leaves = (y: number, height: number): Node[] => [
  group([fill(halfHeart('left', 0, -height, height), green)], { at: [-2, y], rotate: -52 }),
  group([fill(halfHeart('right', 0, -height, height), LIGHT)], { at: [2, y], rotate: 52 }),
];

/** A young plant that stands on (0, 0), 330 high, with a heart for its flower. */
export const plant = (placing: Placing = {}) =>
  group(
    [
      line('M0 -80V-250', STEM, 12),
      ...leaves(-112, 92),
      ...leaves(-176, 66),
      fill(halfHeart('left', -3, -336, 96), coral),
      fill(halfHeart('right', 3, -336, 96), '#F8A9A4'),
      fill('M-76 -90H76L60 -14Q57 0 42 0H-42Q-57 0 -60 -14Z', mint),
      fill(
        'M-86 -98Q-86 -108 -76 -108H76Q86 -108 86 -98V-82Q86 -72 76 -72H-76Q-86 -72 -86 -82Z',
        '#AEDFC2',
      ),
    ],
    placing,
  );

/** A can 100 wide about (0, 0), its spout at the left. */
export const wateringCan = (placing: Placing = {}) =>
  group(
    [
      line('M44 -28C90 -38 94 26 48 26', deepLilac, 13),
      fill('M-40 -2L-92 -46L-102 -32L-40 38Z', deepLilac),
      line('M-108 -50L-86 -20', deepLilac, 14),
      fill('M-50 -42Q-50 -48 -44 -48H44Q50 -48 50 -42V32Q50 48 34 48H-34Q-50 48 -50 32Z', lilac),
    ],
    placing,
  );
