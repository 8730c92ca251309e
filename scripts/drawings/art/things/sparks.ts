import { heart } from '../forms';
import { fill, line } from '../node';
import type { Node } from '../node';

/** Small hearts: [x, y, size, turn, colour]. */
export const hearts = (list: [number, number, number, number, string][]): Node[] =>
  list.map(([x, y, r, turn, colour]) => fill(heart(x, y, r, turn), colour));

/** Steam that rises from (x, y). */
export const steam = (x: number, y: number, colour: string) =>
  line(`M${x} ${y}C${x - 13} ${y - 20} ${x + 13} ${y - 32} ${x} ${y - 54}`, colour, 7);
