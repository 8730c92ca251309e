import { ball, box, heart, oval } from '../forms';
import { fill, group, line } from '../node';
import type { Placing } from '../node';
import { ink, salmon, yellow } from '../palette';

export const GOLD = '#E9B93A';

export const coin = (x: number, y: number, r = 30) =>
  group([fill(ball(0, 0, 30), GOLD), fill(ball(0, 0, 22), yellow), fill(heart(0, 0, 10), GOLD)], {
    at: [x, y],
    scale: r / 30,
  });

/** A pig 240 wide about (0, 0), with its slot on top. */
export const piggyBank = (placing: Placing = {}) =>
  group(
    [
      fill(box(-70, 66, 30, 44, 10) + box(38, 66, 30, 44, 10), '#F79F89'),
      fill(oval(0, 20, 118, 84), salmon),
      fill('M-84 -46L-72 -84L-36 -58Z', '#F79F89'),
      fill(oval(-100, 26, 24, 28), '#F79F89'),
      fill(ball(-106, 20, 4.5) + ball(-96, 32, 4.5), ink),
      fill(ball(-62, -2, 7), ink),
      line('M-22 -50H34', '#DB7F6C', 11),
      line('M116 10Q140 0 130 -18', '#F79F89', 9),
    ],
    placing,
  );
