import { box } from '../forms';
import { fill, group } from '../node';
import type { Node, Placing } from '../node';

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
