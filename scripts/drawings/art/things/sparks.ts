import { ball, heart } from '../forms';
import { fill, group, line } from '../node';
import type { Node, Placing } from '../node';
import { white, yellow } from '../palette';

/** Small hearts: [x, y, size, turn, colour]. */
export const hearts = (list: [number, number, number, number, string][]): Node[] =>
  list.map(([x, y, r, turn, colour]) => fill(heart(x, y, r, turn), colour));

/** Steam that rises from (x, y). */
export const steam = (x: number, y: number, colour: string) =>
  line(`M${x} ${y}C${x - 13} ${y - 20} ${x + 13} ${y - 32} ${x} ${y - 54}`, colour, 7);

/** A burst 140 wide about (0, 0). */
export const fireworks = (placing: Placing = {}) =>
  group(
    Array.from({ length: 8 }, (_, ray) =>
      group([line('M0 -30V-64', white, 12), fill(ball(22, -53, 7), yellow)], { rotate: ray * 45 }),
    ),
    placing,
  );
