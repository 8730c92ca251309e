import { box } from '../forms';
import { fill, group, line } from '../node';
import type { Node, Placing } from '../node';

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
